/*
 * Lists event titles with their period as fixed-height rows above the footer, using the texts
 * shared through the events kit.
 */
import { colors } from '@/components/look/theme';

import { Box, Tap, Words } from '../kit/basics';
import { EventTabs, eventPeriod, springEventTitle, winnersTitle } from '../kit/events';
import { Footer } from '../kit/Footer';
import { Page } from '../kit/Page';

/**
 * Rows are keyed by index because springEventTitle appears twice. Titles stop at two lines, since
 * the height of 104 does not grow with the text.
 */
export default function YeluEvent02() {
  return (
    <Page top={<EventTabs active={2} />}>
      <Box style={{ paddingHorizontal: 20, paddingBottom: 260 }}>
        {[winnersTitle, springEventTitle, springEventTitle].map((title, index) => (
          <Tap
            key={index}
            look="jSpaceB"
            style={{ height: 104, paddingVertical: 18, borderBottomWidth: 1, borderColor: colors.grayD }}
          >
            <Words look="large" lines={2}>
              {title}
            </Words>
            <Words look={['font12', 'textGrayA']}>{eventPeriod}</Words>
          </Tap>
        ))}
      </Box>
      <Footer />
    </Page>
  );
}
