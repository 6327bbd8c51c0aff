import type { ReactNode } from 'react';

import { colors } from '@/components/look/theme';

import { Box, Pic, Tap, Words } from './basics';

type Tick = 'on' | 'off' | 'disabled';

export const CheckMark = ({ tick = 'off' }: { tick?: Tick }) => (
  <Box look={['checkBoxRound', tick === 'on' ? 'bgMain' : tick === 'off' ? 'checkInactive' : 'bgGrayE']}>
    <Pic name={tick === 'on' ? 'ic_check_10' : 'check_off'} />
  </Box>
);

export const RadioMark = ({ on }: { on?: boolean }) => (
  <Box look={on ? ['radio', 'radioActive'] : 'radio'}>
    <Box look={['radioMark', on ? 'bgMain' : 'bgGrayD']} />
  </Box>
);

/** A rating of three out of five stars. */
export const Stars = () => (
  <Box row style={{ gap: 4 }}>
    {[1, 2, 3, 4, 5].map((star) => (
      <Pic key={star} name={star > 3 ? 'ic_star_g_20' : 'ic_star_b_20'} size={[20, 20]} />
    ))}
  </Box>
);

type ConsentRowProps = { ticked?: boolean; text: string; arrow?: 'turned' | 'plain' };

export const ConsentRow = ({ ticked, text, arrow }: ConsentRowProps) => (
  <Box spread style={{ minHeight: 44 }}>
    <Tap look={['checkBoxArea', 'flex1']}>
      <CheckMark tick={ticked ? 'on' : 'off'} />
      <Words look={!ticked && 'textGrayA'} style={{ flexShrink: 1 }}>
        {text}
      </Words>
    </Tap>
    {arrow && (
      <Tap label="보기" style={{ padding: 10 }}>
        {arrow === 'turned' ? <Pic name="ic_arrow_b_5" turn={-90} /> : <Pic name="ic_arrow_b_5_a" />}
      </Tap>
    )}
  </Box>
);

/** A card that can be selected. */
export const ChoiceCard = ({ chosen, glow, children }: { chosen?: boolean; glow?: boolean; children: ReactNode }) => (
  <Tap
    row
    style={{
      minHeight: 60,
      marginBottom: 10,
      padding: 16,
      borderWidth: 1,
      borderColor: glow ? colors.main : '#e4e4e4',
      borderRadius: 6,
      backgroundColor: 'white',
      boxShadow: glow ? '0 0 8px rgba(76, 117, 255, 0.25)' : '0 0 8px rgba(0, 0, 0, 0.08)',
    }}
  >
    {chosen !== undefined && <RadioMark on={chosen} />}
    {children}
  </Tap>
);
