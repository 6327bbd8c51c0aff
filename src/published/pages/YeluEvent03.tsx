/*
 * Stacks the plain and the lined EventHead above the shared footer.
 */
import { Footer } from '../kit/Footer';
import { Page } from '../kit/Page';
import { EventHead } from '../kit/events';

export default function YeluEvent03() {
  return (
    <Page>
      <EventHead />
      <EventHead lined />
      <Footer />
    </Page>
  );
}
