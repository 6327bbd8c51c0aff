import { Sheet } from '../kit/Sheet';
import { Box, Words } from '../kit/basics';
import { FullButton, Link } from '../kit/buttons';
import { RoundPicture } from '../kit/cards';

export default function YeluTube01premiumPop() {
  return (
    <Sheet
      handle={false}
      style={{ minHeight: 248, paddingTop: 0, paddingBottom: 0 }}
      buttons={<FullButton label="확인" />}
    >
      <Box look="asCenter" style={{ marginTop: -38, marginBottom: 9.9 }}>
        <RoundPicture name="img_character_premium" size={76} top={30} color="white" />
      </Box>
      <Words style={{ marginTop: 42, fontSize: 16, lineHeight: 26, textAlign: 'center' }}>
        {'옐루옐루 정회원만 시청이 가능한\n프리미엄 영상입니다.'}
      </Words>
      <Link look="btnTxtUnderline" style={{ alignSelf: 'center', marginTop: 40, marginBottom: 20 }}>
        회원등급 안내
      </Link>
    </Sheet>
  );
}
