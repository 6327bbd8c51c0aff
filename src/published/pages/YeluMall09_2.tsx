/*
 * Programme order for the adventure venue, adding line and car.
 */
import { ProgrammeOrder } from '../kit/orders';

export default function YeluMall09_2() {
  return <ProgrammeOrder place="어드벤처" line="옐루옐루 어드벤처" car />;
}
