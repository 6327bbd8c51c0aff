import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

import { colors } from '@/components/look/theme';

import { Box, Pic, type PictureName, Tap, Words, type Look } from './basics';
import { FullButton } from './buttons';
import { HorizontalScroll } from './Page';

type TabsProps = {
  labels: readonly string[];
  active?: number;
  icons?: readonly PictureName[];
  /** A small number next to the last label. */ count?: string;
};

/** Tabs of equal width, with a line under the selected one. */
export const Tabs = ({ labels, active = 0, icons, count }: TabsProps) => (
  <Box look="tabWrap">
    {labels.map((label, index) => (
      <Tap key={index} row look="tab" style={{ gap: 6 }}>
        {icons && <Pic name={icons[index]!} />}
        <Words look={index === active ? 'h2' : ['h2n', 'textGray8']}>{label}</Words>
        {count && index === labels.length - 1 && (
          <Words look={['font12', 'textGray8']} style={{ marginLeft: -2, marginBottom: 8 }}>
            {count}
          </Words>
        )}
        {index === active && <Box look="tabActive" />}
      </Tap>
    ))}
  </Box>
);

/** Round category buttons in a row that scrolls horizontally. */
export const Tags = ({ labels, active = 0 }: { labels: readonly string[]; active?: number }) => (
  <Box look="bgWhite" style={{ height: 62, justifyContent: 'center' }}>
    <HorizontalScroll style={{ paddingLeft: 14, paddingRight: 20 }}>
      {labels.map((label, index) => (
        <Tap key={index} look={index === active ? 'tagActive' : 'tag'}>
          <Words look={index === active ? 'tagTextActive' : 'tagText'}>{label}</Words>
        </Tap>
      ))}
    </HorizontalScroll>
  </Box>
);

const tabs = [
  ['ic_Home', '홈'],
  ['Ic_feather_play_circle', '옐루튜브'],
  ['ic_ShoppingBag', '옐루몰'],
  ['ic_Search_23', '옐루찾기'],
  ['ic_mypage_basic_24', 'MY옐루'],
] as const;

/** The application's tab bar as it was designed, with the home tab selected. */
export const BottomBar = () => (
  <Box look="btmNav">
    {tabs.map(([icon, label], index) => (
      <Tap key={label} look="center">
        <Pic name={icon} />
        <Words look={['h2', index ? 'textGrayB' : 'textMain', 'txtmenu', 'thin']}>{label}</Words>
      </Tap>
    ))}
  </Box>
);

export const TopButton = ({ bottom = 20 }) => (
  <Tap label="맨 위로" look="btnTop" style={{ bottom }}>
    <Pic name="ic_top" />
  </Tap>
);

export const LimitPill = ({ bottom = 125 }) => (
  <Box look="btmAlertBox" style={{ bottom }}>
    <Tap look="center">
      <Words look="textMain">영상 시청 제한 OFF</Words>
    </Tap>
  </Box>
);

/** The line above a list: a check box that selects all, and the sort order. */
export const ListTop = ({ children }: { children?: ReactNode }) => (
  <Box look="topArea" style={{ paddingHorizontal: 20, paddingVertical: 18 }}>
    <Box look="checkBox">
      <Pic name="check_off" />
    </Box>
    <Tap look="flex1">
      <Words look="checkLabel">전체선택</Words>
    </Tap>
    {children ?? <Sort />}
  </Box>
);

export const Sort = ({ label = '최신순', look, style }: { label?: string; look?: Look; style?: ViewStyle }) => (
  <Tap row reach={12} look="fliterBt" style={[{ alignItems: 'center', gap: 4, paddingRight: 0 }, style]}>
    <Words look={look}>{label}</Words>
    <Pic name="ic_arrow_b_5" />
  </Tap>
);

/** The white area around the buttons at the end of a page. */
export const ButtonArea = ({ shadow, children }: { shadow?: boolean; children: ReactNode }) => (
  <Box look="bgWhite" style={[{ padding: 20 }, shadow && { boxShadow: '0 0 6px rgba(0, 0, 0, 0.16)' }]}>
    {children}
  </Box>
);

/** The disabled button at the end of a form that isn't complete yet. */
export const DisabledButtonArea = ({ label, shadow }: { label: string; shadow?: boolean }) => (
  <ButtonArea shadow={shadow}>
    <FullButton kind="disable" label={label} />
  </ButtonArea>
);

/** A heading with an arrow, as if its section could be collapsed. */
export const CollapsibleHeading = ({
  label,
  turn = 180,
  style,
  children,
}: {
  label: string;
  turn?: number;
  style?: ViewStyle;
  children?: ReactNode;
}) => (
  <Tap spread look="bgWhite" style={[{ minHeight: 60, paddingHorizontal: 20 }, style]}>
    <Words look="h2">{label}</Words>
    <Box row style={{ gap: 10 }}>
      {children}
      <Pic name="ic_arrow_b_5" turn={turn} />
    </Box>
  </Tap>
);

export const Gap = ({ height = 10 }) => <Box style={{ height, backgroundColor: colors.grayF }} />;
