import type { ViewStyle } from 'react-native';

import { Tags } from './bars';
import { Box, Pic, Tap, Words } from './basics';
import { Flag } from './labels';

/** A placeholder for a video's picture, with the video's length; `wide` is the larger one. */
export const Thumbnail = ({ wide }: { wide?: boolean }) => (
  <Box look="imageBox" style={wide && { width: 133, height: 100, marginRight: 0 }}>
    <Box look="timeArea" style={{ paddingHorizontal: 5, paddingVertical: 2, opacity: wide ? 0.6 : 0.5 }}>
      <Words look={['h5', 'textWhite']}>04:55</Words>
    </Box>
  </Box>
);

const names = { best: 'Best', premium: 'PREMIUM', new: 'NEW' } as const;

type Flags = { flags?: readonly (keyof typeof names)[]; style?: ViewStyle };

export const VideoFlags = ({ flags = ['best', 'premium'], style }: Flags) => (
  <Box row look="flagWrap" style={[{ gap: 4 }, style]}>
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

type VideoRowProps = { title: string; liked?: boolean; selected?: boolean; short?: boolean };

/** A video in a list. `short` leaves out the third label and some space. */
export const VideoRow = ({ title, liked, selected, short }: VideoRowProps) => (
  <Box look={selected ? ['contentItem', 'onSelect'] : 'contentItem'}>
    <Tap label="재생">
      <Thumbnail />
    </Tap>
    <Box look="textArea" style={{ flexShrink: 1 }}>
      {short ? (
        <VideoFlags style={{ marginTop: 5, marginBottom: 7 }} />
      ) : (
        <VideoFlags flags={['best', 'premium', 'new']} />
      )}
      <Tap row>
        <Words lines={1} style={{ flexShrink: 1 }}>
          {title}
        </Words>
        <Box look="titDot" />
      </Tap>
      <Box look="hashTag">
        {['#유아동요', '#영유아', '#봄학기'].map((tag) => (
          <Tap key={tag} style={{ flexShrink: 1 }}>
            <Words lines={1} look={['h4', 'tagText', 'hashLi']}>
              {tag}
            </Words>
          </Tap>
        ))}
      </Box>
    </Box>
    <Tap label="찜" reach={10} look="icoLike">
      <Pic name={liked ? 'ic_like' : 'ic_like_off'} />
    </Tap>
  </Box>
);
