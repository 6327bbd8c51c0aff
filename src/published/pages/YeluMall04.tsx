/*
 * Shows one product review with its photo, stars, writer and text, followed by the shop's reply.
 */
import { Page } from '../kit/Page';
import { Box, Words } from '../kit/basics';
import { Reply } from '../kit/cards';
import { Stars } from '../kit/marks';
import { BigPhoto, Writer } from '../kit/reviews';

/**
 * The trailing space matters: the text is joined to itself for the reply, and the space separates
 * the two copies.
 */
const thanks = '옐루옐루 어린이카메라를 구매해주셔서 감사합니다. 앞으로도 즐거운 놀이로 찾아뵙겠습니다. ';

export default function YeluMall04() {
  return (
    <Page>
      <BigPhoto />
      <Box look={['pT30', 'pH20', 'pB40']}>
        <Box spread look="mB30">
          <Stars />
          <Writer />
        </Box>
        <Words style={{ lineHeight: 21 }}>
          아이가 받자마자 하루 종일 들고 다녀요. 버튼이 커서 네 살 아이도 혼자 사진을 찍고, 떨어뜨려도 튼튼해서 안심이
          됩니다.
        </Words>
        <Reply text={thanks + thanks} date="2022.03.02" />
      </Box>
    </Page>
  );
}
