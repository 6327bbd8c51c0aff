import { colors } from '@/components/look/theme';

import { Box, Pic, Tap, Words } from '../kit/basics';
import { ButtonPair } from '../kit/buttons';
import { Dot } from '../kit/labels';
import { Sheet } from '../kit/Sheet';

export default function YeluTube01vodPop() {
  return (
    <Sheet buttons={<ButtonPair labels={['취소', '확인']} />}>
      <Box row style={{ justifyContent: 'center', marginTop: 12, marginBottom: 31 }}>
        {['시간 설정', '개수 설정'].map((label, index) => (
          <Tap
            key={label}
            look={index ? 'tag' : 'tagActive'}
            style={{ borderWidth: 1, borderColor: index ? colors.grayD : colors.main }}
          >
            <Words look={index ? 'textGrayA' : 'textWhite'}>{label}</Words>
          </Tap>
        ))}
      </Box>
      <Box
        spread
        style={{
          alignSelf: 'center',
          width: 200,
          paddingBottom: 10.5,
          borderBottomWidth: 2,
          borderColor: colors.grayD,
        }}
      >
        <Tap label="줄이기" look="center" style={{ width: 29, height: 27 }}>
          <Pic name="ic_minus_10" />
        </Tap>
        <Words look={['font20', 'bold']}>10분</Words>
        <Tap label="늘리기" look="center" style={{ width: 29, height: 27 }}>
          <Pic name="ic_plus_9" />
        </Tap>
      </Box>
      <Box row style={{ alignSelf: 'center', alignItems: 'flex-start', marginTop: 15, marginBottom: 20 }}>
        <Box style={{ marginHorizontal: 4, marginTop: 8 }}>
          <Dot size={2} color={colors.gray8} />
        </Box>
        <Words look={['small', 'textGray8']} style={{ flexShrink: 1 }}>
          {'재생목록과 관계없이 설정한 시간이 되면 화면이 잠겨\n영상을 볼 수 없습니다.'}
        </Words>
      </Box>
    </Sheet>
  );
}
