/*
 * Presents the second booking step, choosing a teacher: a search field in the first block and a
 * selectable teacher card in the next. The select button is passed as Page's bottom, not placed
 * among the content.
 */
import { colors } from '@/components/look/theme';

import { DisabledButtonArea } from '../kit/bars';
import { Tap, Words } from '../kit/basics';
import { HomeTeacher, StepHead } from '../kit/booking';
import { SearchField } from '../kit/fields';
import { Block, Page } from '../kit/Page';

/**
 * The second block has flexGrow 1, so it can take up height left over when the list is short.
 */
export default function YeluFind06_2() {
  return (
    <Page background={colors.grayF} bottom={<DisabledButtonArea shadow label="선택하기" />}>
      <Block first>
        <StepHead title="선생님 선택" step={2} of={3} />
        <SearchField placeholder="이름 또는 선생님 닉네임을 입력해주세요" />
      </Block>
      <Block style={{ flexGrow: 1 }}>
        <Words look="h2n" style={{ marginBottom: 14 }}>
          예약가능한 선생님을 선택해주세요
        </Words>
        <Tap look="bgWhite" style={{ borderRadius: 6, boxShadow: '0 0 8px rgba(0, 0, 0, 0.08)' }}>
          <HomeTeacher play greeting={'안녕하세요, 콩콩쌤입니다.\n신나게 함께 놀아요!'} />
        </Tap>
      </Block>
    </Page>
  );
}
