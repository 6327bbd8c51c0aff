/*
 * Draws a list of addresses in which each entry of a constant array becomes one card, with the
 * search area and the confirm button handed to Page as its top and bottom. Optional fields on an
 * entry decide whether its card shows a name, a radio mark or pin, and a main-address badge.
 */
import { Page } from '../kit/Page';
import { ButtonArea, Gap } from '../kit/bars';
import { Box, Pic, Tap, Words } from '../kit/basics';
import { FullButton } from '../kit/buttons';
import { AddressSearch } from '../kit/finder';
import { ChoiceCard, RadioMark } from '../kit/marks';
import { MainAddress } from '../kit/orders';

/**
 * The first entry gets a pin and the badge, the second a radio mark and glow, the third a pin and
 * a bare address line. Texts inside one lines array must differ, because each serves as a React
 * key.
 */
const addresses = [
  { name: '우리집', lines: ['서울특별시 옐루구 놀이로 12', '햇살아파트 101동 1203호'], main: true },
  { name: '할머니집', lines: ['경기도 옐루시 햇살로 25', '햇살빌딩'], chosen: true },
  { lines: ['서울특별시 옐루구 놀이로 12'] },
];

/**
 * Cards are keyed by index because name is optional and an address line occurs in two entries;
 * this holds as long as the list keeps its order.
 */
export default function YeluFind01_1() {
  return (
    <Page
      top={
        <>
          <AddressSearch />
          <Gap />
        </>
      }
      bottom={
        <ButtonArea shadow>
          <FullButton label="확인" />
        </ButtonArea>
      }
      padded
    >
      <Box spread style={{ marginBottom: 14 }}>
        <Words look="textBlack26">주소 목록</Words>
        <Tap>
          <Words look="textGray8">내 주소 관리</Words>
        </Tap>
      </Box>
      {addresses.map(({ name, lines, main, chosen }, index) => (
        <ChoiceCard key={index} glow={chosen}>
          {chosen ? <RadioMark on /> : <Pic name="ic_marker" style={{ marginRight: 10 }} />}
          <Box style={{ flex: 1, gap: 4 }}>
            {name && <Words look="h2n">{name}</Words>}
            {lines.map((line) => (
              <Words key={line} look="textGray8">
                {line}
              </Words>
            ))}
          </Box>
          {main && (
            <Box style={{ position: 'absolute', top: 10, right: 10 }}>
              <MainAddress />
            </Box>
          )}
        </ChoiceCard>
      ))}
    </Page>
  );
}
