/*
 * Shows an event's detail with an attached file, a button back to the list and the footer. Neither
 * the view link nor the list button has a handler.
 */
import { colors } from '@/components/look/theme';

import { Box, Tap, Words } from '../kit/basics';
import { EventHead } from '../kit/events';
import { Footer } from '../kit/Footer';
import { Page } from '../kit/Page';

/**
 * The top padding of 200 keeps an empty area between the head and the attachment row. The file
 * name is limited to one line, so a long name does not make that row taller.
 */
export default function YeluEvent05() {
  return (
    <Page>
      <EventHead lined />
      <Box
        style={{
          paddingTop: 200,
          paddingHorizontal: 20,
          paddingBottom: 20,
          borderBottomWidth: 1,
          borderColor: colors.grayD,
        }}
      >
        <Box row look="bgGrayF" style={{ gap: 10, padding: 16, borderRadius: 6 }}>
          <Words look="textGrayA">첨부파일</Words>
          <Words look={['bold', 'flex1']} lines={1}>
            당첨자명단.xlsx
          </Words>
          <Tap>
            <Words style={{ color: '#ff6c5a', textDecorationLine: 'underline' }}>보기</Words>
          </Tap>
        </Box>
      </Box>
      <Tap look={['btn54', 'btnBorder', 'btnRound', 'bgBlack', 'asCenter', 'mV40']}>
        <Words look={['h2n', 'textWhite']}>목록</Words>
      </Tap>
      <Footer />
    </Page>
  );
}
