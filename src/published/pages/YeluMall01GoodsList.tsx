/*
 * Renders the shop's product list for one category, using constant data. Category tabs and tag
 * filters go into the page's top slot, the navigation bar into the bottom slot and the button for
 * returning to the top into the overlay, which leaves the product grid as the page's content. The
 * tabs and the grid are both mapped from the lists below.
 */
import { colors } from '@/components/look/theme';

import { BottomBar, Sort, Tags, TopButton } from '../kit/bars';
import { Box, Pic, Tap, Words } from '../kit/basics';
import { Flag } from '../kit/labels';
import { Page, HorizontalScroll } from '../kit/Page';

/**
 * Labels repeat, so the index is the key and also picks the active tab. Index 2 gets the thick
 * underline and bold look and matches the heading '출산/육아'; comparing labels instead would light up
 * index 5 too.
 */
const tabs = ['전체', '디지털/가전', '출산/육아', '스포츠/레저', '디지털/가전', '출산/육아'];
const item = '뭉게카메라';
/**
 * Nine characters repeated four times give a name of 36 characters without a space, long enough to
 * try the two-line name area. That area has a fixed height of 40, so prices line up beside shorter
 * names.
 */
const long = `옐루옐루${item}`.repeat(4);
/**
 * Flags left out are undefined. Without liked the heart uses the off icon; without cheaper the
 * struck-out price, the space after it and the percentage render nothing, leaving just 59,000.
 * Names repeat, so the cards are keyed by index.
 */
const cards = [
  { name: long, liked: true },
  { name: `옐루옐루 ${item}` },
  { name: long, cheaper: true },
  { name: long, liked: true },
  { name: long, cheaper: true },
  { name: long, liked: true },
];

/**
 * Cards start at 45% of the width and grow, so two share a row and six fill three rows. The like
 * button is a sibling of the product's tap area, not nested in it, which keeps the two press
 * targets apart.
 */
export default function YeluMall01GoodsList() {
  return (
    <Page
      background={colors.grayF}
      top={
        <>
          <Box look="bgWhite">
            <HorizontalScroll style={{ paddingHorizontal: 20, borderBottomWidth: 1, borderColor: colors.grayD }}>
              {tabs.map((label, index) => (
                <Tap
                  key={index}
                  look="center"
                  style={{
                    height: 58,
                    marginRight: 25,
                    borderBottomWidth: index === 2 ? 4 : 0,
                    borderColor: colors.black,
                  }}
                >
                  <Words look={index === 2 ? 'h2' : ['h2n', 'textGrayA']}>{label}</Words>
                </Tap>
              ))}
            </HorizontalScroll>
          </Box>
          <Tags labels={['전체', '목욕용품', '위생/건강용품', '유아동의류', '유아동의류']} />
        </>
      }
      bottom={<BottomBar />}
      overlay={<TopButton bottom={130} />}
    >
      <Box look="bgWhite" style={{ padding: 20 }}>
        <Box spread style={{ marginBottom: 14 }}>
          <Words look={['font20', 'bold']}>출산/육아</Words>
          <Sort />
        </Box>
        <Box row style={{ flexWrap: 'wrap', columnGap: 10, rowGap: 50, alignItems: 'flex-start', paddingBottom: 50 }}>
          {cards.map(({ name, liked, cheaper }, index) => (
            <Box key={index} style={{ flexBasis: '45%', flexGrow: 1 }}>
              <Tap>
                <Box
                  row
                  style={{
                    height: 170,
                    alignItems: 'flex-start',
                    borderWidth: 1,
                    borderColor: '#eee',
                    backgroundColor: 'beige',
                  }}
                >
                  <Flag kind="new">NEW</Flag>
                  <Flag kind="best">Best</Flag>
                </Box>
                <Words lines={2} look="body" style={{ height: 40, marginTop: 10 }}>
                  {name}
                </Words>
                <Box spread style={{ marginVertical: 6 }}>
                  <Words look="font12">
                    {cheaper && (
                      <Words look="font12" style={{ color: '#aaa', textDecorationLine: 'line-through' }}>
                        69,000
                      </Words>
                    )}
                    {cheaper && ' '}
                    <Words look="h1">59,000</Words>원
                  </Words>
                  {cheaper && <Words look={['bold', 'textRed']}>15%</Words>}
                </Box>
              </Tap>
              <Tap row label="찜" style={{ gap: 5 }}>
                <Pic name={liked ? 'ic_like' : 'ic_like_off'} />
                <Words look="textGrayA">1,800</Words>
              </Tap>
            </Box>
          ))}
        </Box>
      </Box>
    </Page>
  );
}
