/*
 * Lists notices as white rows on a grey page, all with the same date.
 */
import { Page } from '../kit/Page';
import { Tap, Words } from '../kit/basics';

/**
 * The first title is drawn in red and the others in dark grey, so order matters. Titles also serve
 * as keys and must stay unique.
 */
const titles = [
  '[공지] 서비스 이용약관이 아래와 같이 변경되어 안내드리니 꼭 확인해주세요',
  '설 연휴 기간 고객센터 운영시간 변경과 상담 접수 방법을 안내드립니다',
  '새로운 매물 관리 화면이 열렸습니다. 달라진 점을 지금 확인해보세요',
  '시스템 점검 안내',
];

export default function SampleNoticeList() {
  return (
    <Page background="#f5f5f5">
      {titles.map((title, index) => (
        <Tap key={title} look="bgWhite" style={{ padding: 20, borderBottomWidth: 0.5, borderColor: '#ccc' }}>
          <Words lines={1} look="h2" style={{ color: index ? '#222' : '#E5313B' }}>
            {title}
          </Words>
          <Words style={{ marginTop: 2, color: '#999' }}>2022.02.14</Words>
        </Tap>
      ))}
    </Page>
  );
}
