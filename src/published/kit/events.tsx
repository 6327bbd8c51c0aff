import { colors } from '@/components/look/theme';

import { Tabs } from './bars';
import { Box, Pic, Tap, Words } from './basics';
import { WidePicture } from './cards';
import { NewMark } from './labels';

export const EventTabs = ({ active }: { active: number }) => (
  <Tabs active={active} labels={['진행 이벤트', '종료 이벤트', '당첨자 발표']} />
);

export const eventPeriod = '2022.03.01 ~ 2022.03.31';
export const winnersTitle = '옐루옐루 햇살점 오픈 기념 오픈클래스 이벤트 당첨자 발표';
export const springEventTitle = '봄학기 맞이 친구와 함께 놀아요 이벤트';

/** The title and dates above an event, a notice or a list of winners. */
export const EventHead = ({ lined }: { lined?: boolean }) => (
  <Box style={{ gap: 10, padding: 20, borderBottomWidth: lined ? 1 : 0, borderColor: colors.grayD }}>
    <Words look={['bold', 'textBlack26']} style={{ fontSize: 20, lineHeight: 28 }}>
      {winnersTitle}
    </Words>
    <Words look={['font12', 'textGrayA']}>{eventPeriod}</Words>
  </Box>
);

/** A mission's badge with its caption. A new one is marked with an N. */
export function Badge({
  number,
  on = true,
  fresh = on,
  faint = !on,
  caption,
}: {
  number: number;
  on?: boolean;
  fresh?: boolean;
  /** Shows the caption in grey. */ faint?: boolean;
  caption: string;
}) {
  const name = `mission_${String(number).padStart(2, '0')}_${on ? 'on' : 'off'}` as 'mission_01_on';
  return (
    <Tap style={{ flex: 1, alignItems: 'center', gap: 8 }}>
      <Box style={{ width: '100%', maxWidth: 114 }}>
        <WidePicture name={name} />
        {fresh && (
          <Box style={{ position: 'absolute', top: 0, right: 0 }}>
            <NewMark bold />
          </Box>
        )}
      </Box>
      <Words
        lines={2}
        look={faint ? ['font12', 'textGrayA'] : 'font12'}
        style={{ height: 36, lineHeight: 18, textAlign: 'center' }}
      >
        {caption}
      </Words>
    </Tap>
  );
}

/** A badge that is still locked. `scale` enlarges it. */
export const Locked = ({ scale = 1 }: { scale?: number }) => (
  <Box
    look={['center', 'asCenter']}
    style={{
      width: '80%',
      maxWidth: 92 * scale,
      maxHeight: 92 * scale, // phones calculate the height from the width before `maxWidth` limits that
      aspectRatio: 1,
      borderRadius: 60,
      backgroundColor: '#d8d8d8',
    }}
  >
    <Pic name="img_lock" size={[26.5 * scale, 29.5 * scale]} />
  </Box>
);
