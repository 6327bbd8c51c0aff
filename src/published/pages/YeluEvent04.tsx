/*
 * Lists notices as fixed-height rows above the footer; flags on each entry choose its emphasis and
 * the attachment icon.
 */
import { colors } from '@/components/look/theme';

import { Box, Pic, Tap, Words } from '../kit/basics';
import { eventPeriod, springEventTitle } from '../kit/events';
import { Footer } from '../kit/Footer';
import { Page } from '../kit/Page';

const branch = '옐루옐루 햇살점 정규수업 안내 3/5(토) 시작';
/**
 * Both titles occur twice, so the rows use the index as key. Flags that are left out mean normal
 * text and no icon.
 */
const notices = [
  { title: branch, important: true },
  { title: branch, important: true },
  { title: springEventTitle, attached: true },
  { title: springEventTitle },
];

/**
 * The title may shrink and is cut to one line, so a long one gives way and the attachment icon
 * keeps its place in the row.
 */
export default function YeluEvent04() {
  return (
    <Page>
      <Box style={{ paddingHorizontal: 20, paddingBottom: 260 }}>
        {notices.map(({ title, important, attached }, index) => (
          <Tap
            key={index}
            look="jCenter"
            style={{ height: 84, gap: 10, borderBottomWidth: 1, borderColor: colors.grayD }}
          >
            <Box row style={{ gap: 6 }}>
              <Words look={important ? ['h2', 'textMain'] : 'h2n'} lines={1} style={{ flexShrink: 1 }}>
                {title}
              </Words>
              {attached && <Pic name="ic_attach" />}
            </Box>
            <Words look={['font12', 'textGrayA']}>{eventPeriod}</Words>
          </Tap>
        ))}
      </Box>
      <Footer />
    </Page>
  );
}
