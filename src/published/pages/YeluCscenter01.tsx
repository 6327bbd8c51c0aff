/*
 * Shows the FAQ tab of the help centre: a category dropdown beside a search field, then a list of
 * questions with one answer unfolded. Which question is open is decided by its index and not by
 * state, so pressing a row changes nothing here.
 */
import { colors } from '@/components/look/theme';

import { Tabs } from '../kit/bars';
import { Box, Tap, Triangle, Words } from '../kit/basics';
import { Dropdown, SearchField } from '../kit/fields';
import { Page } from '../kit/Page';

/**
 * The last two texts are equal, which is why the rows use the index as key; the text would give
 * duplicate keys.
 */
const questions = [
  '[어플리케이션] 종강 사진은 어디에서 볼 수 있나요?',
  '[어플리케이션] 앱 메뉴는 어떻게 구성되어 있나요?',
  '[어플리케이션] 앱 메뉴는 어떻게 구성되어 있나요?',
];

/**
 * Index 2 is the open row, and the same test turns its triangle by 180 degrees, greys it and adds
 * the answer. All these checks must name the same index.
 */
export default function YeluCscenter01() {
  return (
    <Page padded top={<Tabs labels={['FAQ', '1:1 문의']} />}>
      <Box row style={{ gap: 10, marginBottom: 14 }}>
        <Box look="flex1">
          <Dropdown text="분류선택" style={{ paddingHorizontal: 12 }} />
        </Box>
        <Box style={{ flex: 1.6 }}>
          <SearchField placeholder="검색어를 입력하세요" />
        </Box>
      </Box>
      {questions.map((question, index) => (
        <Box key={index} style={{ borderBottomWidth: 1, borderColor: colors.grayD }}>
          <Tap spread style={{ gap: 10, paddingVertical: 18 }}>
            <Words look={['large', 'flex1']}>{question}</Words>
            <Triangle turn={index === 2 ? 180 : 0} color={index === 2 ? colors.grayA : colors.black} />
          </Tap>
          {index === 2 && (
            <Box look="bgGrayF" style={{ padding: 20, borderTopWidth: 1, borderColor: colors.grayD }}>
              <Words style={{ lineHeight: 24 }}>
                옐루옐루 회원이 되시면 홈, 옐루튜브, 옐루찾기, MY옐루 네 가지 메뉴를 모두 이용하실 수 있으며 회원가입은
                앱 또는 홈페이지에서 언제든지 간편하게 하실 수 있습니다. 가입하신 뒤에는 자녀를 등록하시고 가까운 수업
                장소와 선생님을 찾아 수업을 예약해 보시기 바랍니다.
              </Words>
            </Box>
          )}
        </Box>
      ))}
    </Page>
  );
}
