import { Page } from '../kit/Page';
import { Box, Pic, Tap, Words } from '../kit/basics';

export default function YeluTube01GNB() {
  return (
    <Page>
      <Box spread look="bgWhite" style={{ height: 60, paddingHorizontal: 20 }}>
        <Words look="h1" style={{ position: 'absolute', left: 0, right: 0, textAlign: 'center' }}>
          옐루튜브
        </Words>
        <Tap label="닫기">
          <Pic name="GNB_TIT_X" />
        </Tap>
        <Box row style={{ gap: 12 }}>
          <Tap label="검색">
            <Pic name="ic_gnb_srh" />
          </Tap>
          <Tap label="찜">
            <Pic name="ic_gnb_like" />
            <Box
              look={['bgRed', 'center']}
              style={{ position: 'absolute', right: -5, bottom: -4, minWidth: 14, height: 14, borderRadius: 7 }}
            >
              <Words look="textWhite" style={{ fontSize: 8 }}>
                9
              </Words>
            </Box>
          </Tap>
        </Box>
      </Box>
    </Page>
  );
}
