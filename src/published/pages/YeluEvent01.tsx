/*
 * Lists events as picture cards above the footer, one running and two ended. Each card stacks the
 * picture, then the text, then, if ended, a dark veil with a character. The mapped value decides
 * both whether the veil appears and which character it shows.
 */
import { Footer } from '../kit/Footer';
import { Page } from '../kit/Page';
import { Box, Pic, Tap, Words } from '../kit/basics';
import { RoundPicture } from '../kit/cards';
import { EventTabs, eventPeriod } from '../kit/events';

/**
 * Stretches a child over its whole parent. Children sharing it are painted in the order written,
 * so the veil has to come last.
 */
const layer = { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0 } as const;

/**
 * An undefined entry is a running event. For img_noList the character gets its own 72 by 78 size
 * and a top of 8; the other one uses 24 and leaves the size to RoundPicture.
 */
export default function YeluEvent01() {
  return (
    <Page top={<EventTabs active={0} />}>
      <Box style={{ gap: 14, padding: 20, paddingBottom: 260 }}>
        {([undefined, 'img_character_small_2', 'img_noList'] as const).map((ended, index) => (
          <Tap key={index} style={{ height: 190, overflow: 'hidden', borderRadius: 10 }}>
            <Pic name="sample06" style={[layer, { width: '100%', height: '100%', resizeMode: 'cover' }]} />
            <Box style={[layer, { justifyContent: 'center', gap: 8, padding: 24 }]}>
              <Words>친구와 함께라면 두 배로 신나요</Words>
              <Words look={['font22', 'bold']}>봄맞이 친구초대 이벤트</Words>
              <Words look="font12">{eventPeriod}</Words>
            </Box>
            {ended && (
              <Box look="center" style={[layer, { gap: 10, backgroundColor: 'rgba(0,0,0,0.65)' }]}>
                <RoundPicture
                  name={ended}
                  size={76}
                  top={ended === 'img_noList' ? 8 : 24}
                  picture={ended === 'img_noList' ? [72, 78] : undefined}
                  color="white"
                />
                <Words look={['h2n', 'textWhite']}>종료된 이벤트</Words>
              </Box>
            )}
          </Tap>
        ))}
      </Box>
      <Footer />
    </Page>
  );
}
