/*
 * Programme order for home classes, passing nothing but the place.
 */
import { ProgrammeOrder } from '../kit/orders';

export default function YeluMall09_1() {
  return <ProgrammeOrder place="옐루홈" />;
}
