/*
 * Draws a white dialog centred on a 40 percent black backdrop, filling the space without the kit's
 * Page. The cross calls the navigation's back function; the three choices below the message carry
 * no handler.
 */
import { Touchable } from '@/components/pressing/Touchable';
import { useGoBack } from '@/navigation/navigation';

import { Box, Tap, Words } from '../kit/basics';

/**
 * Pairs of label and text colour, laid out left to right in equal widths. The first gets no left
 * border, so lines appear only between choices.
 */
const choices = [
  ['확인', '#222'],
  ['나중에하기', '#999'],
  ['지금설정', '#E5313B'],
] as const;
/**
 * The const assertion keeps 'center' a literal type; widened to string it would not fit a text
 * style. Each use spreads it first and then adds its own colour.
 */
const centred = { textAlign: 'center', lineHeight: 24 } as const;

/** Without a header: only the cross closes this page. */
export default function SamplePopup() {
  // As a hook, this has to run on every render, before any conditional return. The cross passes
  // the result as onPress, with a hitSlop that widens the small target by 12 on each side.
  const goBack = useGoBack();
  return (
    <Box style={{ flex: 1, justifyContent: 'center', padding: 40, backgroundColor: 'rgba(0,0,0,0.4)' }}>
      <Box look="bgWhite" style={{ minHeight: 154, paddingTop: 40 }}>
        <Touchable aria-label="닫기" hitSlop={12} onPress={goBack} style={{ position: 'absolute', top: 16, right: 16 }}>
          <Words>X</Words>
        </Touchable>
        <Words look="h1" style={{ textAlign: 'center', color: '#222' }}>
          타이틀
        </Words>
        <Box look="pV20">
          <Words style={{ ...centred, color: '#666' }}>마케팅 수신 동의 되었습니다.</Words>
          <Words style={{ ...centred, color: '#222' }}>2022.02.14 10:30:00</Words>
        </Box>
        <Box row style={{ height: 58, borderTopWidth: 1, borderColor: '#ccc' }}>
          {choices.map(([label, color], index) => (
            <Tap
              key={label}
              look="center"
              style={{ flex: 1, height: '100%', borderLeftWidth: index ? 1 : 0, borderColor: '#ccc' }}
            >
              <Words look="h1" lines={1} style={{ color }}>
                {label}
              </Words>
            </Tap>
          ))}
        </Box>
      </Box>
    </Box>
  );
}
