/*
 * Shows a map view above three stacked panels: the picked place, a no-venue message that offers
 * teachers instead, and a no-result message. The map is a constant element built at module load,
 * and the component adds the header, the panels and the safe-area padding around it. The style
 * constants are shared between the map controls and the panels.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/components/look/theme';

import { Box, Pic, PlusSign, Tap, Words } from '../kit/basics';
import { FinderHead } from '../kit/finder';

/**
 * Three capsule buttons on the map spread this style, and the round location button reads its
 * boxShadow, so a shadow change here reaches four controls.
 */
const pill = {
  gap: 6,
  paddingVertical: 9,
  paddingHorizontal: 16,
  borderRadius: 20,
  boxShadow: '0 2px 6px rgba(0,0,0,.2)',
};
/**
 * The negative vertical offset throws the shadow upwards, onto whatever lies above each panel.
 */
const sheet = { padding: 20, boxShadow: '0 -2px 6px rgba(0,0,0,.12)' };
/**
 * The alpha sits in the background colour, so the text on the tag stays fully opaque; an opacity
 * style would fade both.
 */
const tinted = { backgroundColor: 'rgba(76, 117, 255,.15)' };

/**
 * Created once, so it can't use props or hooks, and React gets the same element on each render.
 * The pins are placed by percentage and move with the map's size, while the controls keep fixed
 * distances from its edges. Later siblings paint over earlier ones, which puts the controls above
 * the pins. The list button's strip starts at 64, that is 20 + 44, the right edge of the round
 * button, so it is centred in the remaining width and can't overlap it.
 */
const map = (
  <Box style={{ flex: 1, overflow: 'hidden', backgroundColor: 'pink' }}>
    <Box style={{ position: 'absolute', top: '22%', left: '8%', alignItems: 'center' }}>
      <Box
        look="bgWhite"
        style={{ marginBottom: 4, padding: 6, borderWidth: 1, borderColor: colors.grayE, borderRadius: 6 }}
      >
        <Words>햇살마트 옐루점</Words>
      </Box>
      <Pic name="ic_pin_active" />
    </Box>
    <Pic name="ic_pin_small" style={{ position: 'absolute', top: '56%', left: '54%' }} />
    <Pic name="ic_pin_small" style={{ position: 'absolute', top: '68%', left: '42%' }} />
    <Box style={{ position: 'absolute', top: 14, left: 0, right: 0, alignItems: 'center', gap: 8 }}>
      <Tap row look="bgWhite" style={pill}>
        <Pic name="ic_refresh" />
        <Words look={['font12', 'textMain']}>{'현재위치에서 검색\u200b'}</Words>
      </Tap>
      <Tap row look="bgMain" style={pill}>
        <PlusSign size={10} color="white" />
        <Words look={['font12', 'textWhite']}>현재위치 주소등록</Words>
      </Tap>
    </Box>
    <Tap
      label="현재 위치"
      look={['bgWhite', 'center']}
      style={{
        position: 'absolute',
        left: 20,
        bottom: 14,
        width: 44,
        height: 44,
        borderRadius: 22,
        boxShadow: pill.boxShadow,
      }}
    >
      <Pic name="ic_location" />
    </Tap>
    <Box style={{ position: 'absolute', left: 64, right: 0, bottom: 16, alignItems: 'center' }}>
      <Tap row look="bgWhite" style={[pill, { borderWidth: 1, borderColor: colors.main }]}>
        <Box style={{ gap: 3 }}>
          {[1, 2, 3].map((bar) => (
            <Box key={bar} look="bgMain" style={{ width: 12, height: 2 }} />
          ))}
        </Box>
        <Words>리스트 보기</Words>
      </Tap>
    </Box>
  </Box>
);

/**
 * The root is a plain Box, so the insets are applied here to keep the header and the last panel
 * clear of the system bars. The map's flex: 1 gives it the height the panels leave. The tag in the
 * first panel is positioned absolutely at 20 from the top and right, equal to the panel padding,
 * so it takes no room in the text column.
 */
export default function YeluFind02() {
  const insets = useSafeAreaInsets();
  return (
    <Box look="bgWhite" style={{ flex: 1, paddingTop: insets.top, paddingBottom: insets.bottom }}>
      <FinderHead />
      {map}
      <Box look="bgWhite" style={sheet}>
        <Words look="h2n">햇살마트 옐루점</Words>
        <Words look={['font12', 'textGray8']} style={{ marginTop: 6 }}>
          서울특별시 옐루구 놀이로 12 (햇살동, 햇살빌딩)
        </Words>
        <Words look={['h5', 'textMain']} style={[tinted, { position: 'absolute', top: 20, right: 20, padding: 4 }]}>
          예약가능
        </Words>
      </Box>
      <Box look="bgWhite" style={[sheet, { alignItems: 'center', gap: 8 }]}>
        <Words>{'조건에 맞는 수업 장소가 없습니다. '}</Words>
        <Words look="textGray8">해당 위치에 가정 방문 가능한 선생님 있습니다.</Words>
        <Tap look="bgMain" style={{ paddingVertical: 8, paddingHorizontal: 20, borderRadius: 18 }}>
          <Words look={['font12', 'textWhite']}>선생님 정보 확인</Words>
        </Tap>
      </Box>
      <Box look="bgWhite" style={[sheet, { alignItems: 'center' }]}>
        <Words style={{ lineHeight: 21, textAlign: 'center' }}>
          {'조건에 맞는 정보가 없습니다.\n다른 위치에서 검색해주세요.'}
        </Words>
      </Box>
    </Box>
  );
}
