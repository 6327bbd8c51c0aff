/*
 * Confirms a finished booking with a picture, a message and the order number, centred on the page.
 * The link to the order and the button to the main page sit in the bottom slot, apart from the
 * centred content.
 */
import { Page } from '../kit/Page';
import { ButtonArea } from '../kit/bars';
import { Box, Words } from '../kit/basics';
import { FullButton, Link } from '../kit/buttons';
import { RoundPicture } from '../kit/cards';

export default function YeluMall10() {
  return (
    <Page
      padded
      bottom={
        <ButtonArea>
          <Link style={{ alignSelf: 'center', marginBottom: 20 }}>주문확인</Link>
          <FullButton label="메인으로" />
        </ButtonArea>
      }
    >
      <Box style={{ alignItems: 'center', gap: 20, paddingTop: 80 }}>
        <RoundPicture name="img_character_p" />
        <Words look="large" style={{ textAlign: 'center' }}>
          {'고객님의 예약이\n정상적으로 완료되었습니다.'}
        </Words>
        <Box look="bgGrayF" style={{ padding: 20, borderRadius: 10 }}>
          <Words look={['h2', 'textUnderline']}>주문번호 : 202203010001</Words>
        </Box>
      </Box>
    </Page>
  );
}
