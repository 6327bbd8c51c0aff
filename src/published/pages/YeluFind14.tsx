/*
 * Lists the teachers who can take an inquiry, as cards with a radio mark, below a short notice and
 * a customer centre button. The confirm button goes into the page's bottom slot, apart from the
 * block that holds the cards.
 */
import { colors } from '@/components/look/theme';

import { Box, Words } from '../kit/basics';
import { FullButton } from '../kit/buttons';
import { Card, Photo } from '../kit/cards';
import { RadioMark } from '../kit/marks';
import { Block, Page } from '../kit/Page';

/**
 * Name first, then place and time. The name is the card's key, so it must be unique.
 */
const teachers = [
  ['콩콩쌤(이하나)', '햇살백화점 옐루점 [15:00~16:00]'],
  ['통통쌤(박두리)', '옐루홈  [15:00~16:00]'],
];

/**
 * The radio mark is set by position: index 1, the second teacher, is on. Reordering the list
 * therefore moves the mark to another teacher.
 */
export default function YeluFind14() {
  return (
    <Page
      background={colors.grayF}
      bottom={
        <Box
          look="bgWhite"
          style={{
            padding: 20,
            borderWidth: 1,
            borderColor: colors.grayE,
            borderRadius: 10,
            boxShadow: '0 0 6px rgba(0, 0, 0, 0.16)',
          }}
        >
          <FullButton label="완료" />
        </Box>
      }
    >
      <Block first style={{ gap: 14 }}>
        <Words style={{ fontSize: 20, lineHeight: 28 }}>{'현재 문의 가능하신 선생님 입니다. '}</Words>
        <Words look="textGray8" style={{ lineHeight: 21 }}>
          {'원하시는 선생님이 없는 경우,\n\u200b고객센터를 통해 문의해 주시면\u200b 빠르게 답변드리겠습니다. '}
        </Words>
        <FullButton kind="border" label="고객센터" />
      </Block>
      <Block>
        {teachers.map(([name, when], index) => (
          <Card key={name} row pressable style={{ gap: 10, marginBottom: 10 }}>
            <RadioMark on={index === 1} />
            <Photo />
            <Box style={{ flex: 1, gap: 6 }}>
              <Words look="h2n">{name}</Words>
              <Words look={['small', 'textGray8']}>{when}</Words>
            </Box>
          </Card>
        ))}
      </Block>
    </Page>
  );
}
