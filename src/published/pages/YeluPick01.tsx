import { Page } from '../kit/Page';
import { Box, Words } from '../kit/basics';
import { WidePicture } from '../kit/cards';

const cards = [
  ['img_yeluPick01', '옐루옐루', '옐루옐루\n햇살점 오픈'],
  ['img_yeluPick02', '옐루쌤', '눈높이에 맞게\n친구같이~'],
  ['img_yeluPick03', '옐루쌤', '콩콩쌤과\n함께 놀아요'],
  ['img_yeluPick04', '옐루튜브', '해피버스데이\n옐루'],
] as const;

export default function YeluPick01() {
  return (
    <Page padded>
      <Box row style={{ alignItems: 'flex-start', gap: 10 }}>
        {[0, 1].map((column) => (
          <Box key={column} style={{ flex: 1, gap: 10 }}>
            {cards
              .filter((_, index) => index % 2 === column)
              .map(([picture, label, caption]) => (
                <Box key={picture} style={{ overflow: 'hidden', borderRadius: 10 }}>
                  <WidePicture name={picture} />
                  <Box
                    style={{
                      position: 'absolute',
                      top: 0,
                      left: 0,
                      right: 0,
                      bottom: 0,
                      justifyContent: 'flex-end',
                      alignItems: 'flex-start',
                      gap: 8,
                      padding: 14,
                      backgroundColor: 'rgba(0,0,0,0.5)',
                    }}
                  >
                    <Words
                      look={['font12', 'bgWhite']}
                      style={{ overflow: 'hidden', paddingHorizontal: 10, borderRadius: 11, lineHeight: 22 }}
                    >
                      {label}
                    </Words>
                    <Words look="textWhite" style={{ fontSize: 20, lineHeight: 26 }}>
                      {caption}
                    </Words>
                  </Box>
                </Box>
              ))}
          </Box>
        ))}
      </Box>
    </Page>
  );
}
