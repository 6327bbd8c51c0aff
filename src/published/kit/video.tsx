import { colors } from '@/components/theme';

import { Tags } from './bars';
import { Box, Pic, Tap, Words } from './basics';
import { Dot, Flag } from './labels';

type ThumbnailProps = { width?: number; height?: number; opacity?: number };

/** The place of a picture with the film's length. */
export const Thumbnail = ({ width = 105, height = 80, opacity = 0.5 }: ThumbnailProps) => (
  <Box style={{ width, height, overflow: 'hidden', borderRadius: 6, backgroundColor: 'beige' }}>
    <Box
      style={{
        position: 'absolute',
        right: 0,
        bottom: 0,
        paddingHorizontal: 5,
        paddingVertical: 2,
        borderTopLeftRadius: 6,
        backgroundColor: '#000',
        opacity,
      }}
    >
      <Words look="h5 textWhite">04:55</Words>
    </Box>
  </Box>
);

const names = { best: 'Best', premium: 'PREMIUM', new: 'NEW' } as const;

export const VideoFlags = ({ flags = ['best', 'premium'] }: { flags?: readonly (keyof typeof names)[] }) => (
  <Box row style={{ gap: 4, marginVertical: 6 }}>
    {flags.map((flag) => (
      <Flag key={flag} kind={flag}>
        {names[flag]}
      </Flag>
    ))}
  </Box>
);

export const VideoTags = ({ active }: { active: number }) => (
  <Tags active={active} labels={['전체', '학기별 영상', '학기별 영상', '학기별 영상', '학기별 영상']} />
);

type VideoRowProps = { title: string; liked?: boolean; selected?: boolean; flags?: readonly (keyof typeof names)[] };

export const VideoRow = ({ title, liked, selected, flags = ['best', 'premium', 'new'] }: VideoRowProps) => (
  <Box row look={selected ? 'onSelect' : ''} style={{ padding: 20 }}>
    <Tap label="재생" style={{ marginRight: 18 }}>
      <Thumbnail />
    </Tap>
    <Box style={{ flexShrink: 1, width: 200, overflow: 'hidden' }}>
      <VideoFlags flags={flags} />
      <Tap row>
        <Words lines={1} style={{ flexShrink: 1 }}>
          {title}
        </Words>
        <Box style={{ marginLeft: 2, marginBottom: 14 }}>
          <Dot color={colors.Red} />
        </Box>
      </Tap>
      <Box row style={{ marginTop: 4 }}>
        {['#유아동요', '#영유아', '#봄학기'].map((tag) => (
          <Tap key={tag} style={{ flexShrink: 1, marginRight: 10 }}>
            <Words lines={1} look="textGrayA">
              {tag}
            </Words>
          </Tap>
        ))}
      </Box>
    </Box>
    <Tap label="찜" style={{ position: 'absolute', top: 4, right: 13, padding: 10 }}>
      <Pic name={liked ? 'ic_like' : 'ic_like_off'} />
    </Tap>
  </Box>
);
