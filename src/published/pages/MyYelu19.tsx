/*
 * Shows the class, teacher and children picked so far for a last check before the finish button.
 * The class data sits in the white top area, and the people follow in separate blocks on the grey
 * page.
 */
import { colors } from '@/components/look/theme';

import { Box, Words } from '../kit/basics';
import { FullButton } from '../kit/buttons';
import { Card, Photo, TeacherName } from '../kit/cards';
import { Block, Page } from '../kit/Page';
import { ButtonBar, ChosenClass } from '../kit/register';

/**
 * Takes no props, so its three uses below look alike: one under the teacher heading and two under
 * the children heading. A change here alters all three.
 */
const Person = () => (
  <Card row flat style={{ gap: 16, marginTop: 14, borderColor: colors.grayD }}>
    <Photo />
    <TeacherName />
  </Card>
);

export default function MyYelu19() {
  return (
    <Page
      background={colors.grayF}
      top={
        <Box look="bgWhite" style={{ padding: 20 }}>
          <Words look={['title', 'textBlack26', 'mB20']}>
            {'수강 중이신 수업 정보가 맞는지\n다시 한번 확인해주세요.\u200b'}
          </Words>
          <Words look="h2n">수업정보</Words>
          <ChosenClass />
        </Box>
      }
      bottom={
        <ButtonBar>
          <FullButton label="완료" />
        </ButtonBar>
      }
    >
      <Block>
        <Words look="h2n">선택한 선생님</Words>
        <Person />
      </Block>
      <Block>
        <Words look="h2n">자녀 정보</Words>
        <Person />
        <Person />
      </Block>
    </Page>
  );
}
