/*
 * Renders the kit Page with no props and no children.
 */
import { Page } from '../kit/Page';

export default function SampleLogin() {
  return <Page />;
}
