import { colors } from '@/components/look/theme';

import { Box, HorizontalLine, Tap, Words } from '../kit/basics';
import { Badge, Locked } from '../kit/events';
import { Page } from '../kit/Page';

const captions = [
  '우리 동네\n옐루옐루',
  '최애\n플레이 리스트',
  '장보는 옐루',
  '알림 ON',
  '사랑스러운 아이',
  '소문내기 대장',
  '칭찬은 옐루를\n춤추게 한다',
  '생일 축하해',
  '꼬마 탐험가 뾰족이',
  '두근두근\n꽃님의 첫 수업',
  '프로 댓글러',
  '반가워!\n옐루 프렌즈',
  '네모의\n첫 쇼핑',
  '뾰족이의 초대',
  '소통왕 뭉게',
  '인기템 소장',
  '베스트 리뷰어',
  '단골 수강생',
];

export default function YeluMission01() {
  return (
    <Page padded>
      <Words style={{ marginVertical: 10, paddingBottom: 24, fontSize: 20, lineHeight: 28, textAlign: 'center' }}>
        {'미션을 달성하고 귀여운\n옐루프렌즈 배지를 모아보세요.'}
      </Words>
      <HorizontalLine color={colors.grayF} />
      {[0, 3, 6, 9, 12, 15].map((first) => (
        <Box key={first} row style={{ alignItems: 'flex-start', marginTop: 24 }}>
          {captions.slice(first, first + 3).map((caption, place) => (
            <Badge key={caption} number={first + place + 1} on={first + place !== 1} caption={caption} />
          ))}
        </Box>
      ))}
      <Box row style={{ marginVertical: 24 }}>
        {[1, 2, 3].map((cell) => (
          <Tap key={cell} look="flex1" label="잠긴 배지">
            <Locked />
          </Tap>
        ))}
      </Box>
    </Page>
  );
}
