import { Sheet } from '../kit/Sheet';
import { Box, Tap, Words } from '../kit/basics';

export default function YeluTube01filterPop() {
  return (
    <Sheet>
      <Box style={{ paddingTop: 45 }}>
        {['최신순', '인기순', '가나다순'].map((label, index) => (
          <Tap key={label} look="center" style={{ marginBottom: 35 }}>
            <Words look={index ? ['h2n', 'textGrayA'] : 'h2'} style={{ lineHeight: 24 }}>
              {label}
            </Words>
          </Tap>
        ))}
      </Box>
    </Sheet>
  );
}
