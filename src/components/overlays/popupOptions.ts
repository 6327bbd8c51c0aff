import type { ComponentProps, ReactNode, RefObject } from 'react';
import type { StyleProp, TextStyle, View, ViewStyle } from 'react-native';

import type Button from '@/components/controls/Button';

import type { SheetHandle, SheetSettings } from './Sheet';

export const PopupPosition = { Middle: 'Middle', Bottom: 'Bottom' } as const;

/** A label, or a record with any property of `Button`; the footer sets its own `onPress`. */
export type PopupButton = string | ComponentProps<typeof Button>;

export type ListRow<Value = unknown> = {
  name: string;
  value?: Value;
  disabled?: boolean;
  textStyle?: StyleProp<TextStyle>;
};

/** Turns a bottom sheet into a choice list. */
export type ListProps<Row extends ListRow = ListRow> = {
  list?: readonly Row[];
  selectedItemIndex?: number | null;
  /** Close after a row press; a list without footer buttons does so anyway. */
  closeSelected?: boolean;
  withHandle?: boolean;
  itemHeight?: number;
  onSelectedItem?: (row: Row, index: number) => void;
  /** Told once, after closing: the selected row and the footer button that closed the list. */
  onSelected?: (row: Row | null, index: number | null, buttonIndex: number | null) => void;
  renderItemContent?: (row: { item: Row; index: number; selected: boolean; disabled: boolean }) => ReactNode;
};

export type PopupOptions<Row extends ListRow = ListRow> = {
  /** `Middle` is the centred dialog, anything else the bottom sheet. */
  position?: keyof typeof PopupPosition;
  /** Shown only by a centred dialog without a component; the others have it as their name for screen readers. */
  title?: string;
  message?: string;
  subContent?: ReactNode;
  component?: ReactNode;
  listProps?: ListProps<Row>;
  buttons?: readonly PopupButton[] | PopupButton;
  /** Told once when the popup has closed: the footer button that closed it, else null. Not for lists. */
  onSelected?: (buttonIndex: number | null) => void;
  /** False: a footer press is only remembered, and reported by whatever closes the popup later. */
  closeSelected?: boolean;
  disableDismissOutside?: boolean;
  /**
   * Does what a footer button of a bottom sheet stands for, before the sheet closes. False leaves it open, with what was
   * chosen there.
   */
  work?: (buttonIndex: number) => Promise<boolean>;
  /**
   * For a popup in which something is typed or chosen: it belongs to its screen, is hidden while another one (the
   * sign-in, for instance) is in front, and stays when the sign-in ends. Lists and menus always do.
   */
  stays?: boolean;
  /** The centred dialog has a close icon only when this is false. */
  disableCloseButton?: boolean;
  style?: StyleProp<ViewStyle>;
  closeButtonStyle?: StyleProp<ViewStyle>;
  /** The caller's handle of the bottom sheet, to close it from its own body. */
  reference?: RefObject<SheetHandle | null>;
  /** Height of a sheet that does not fit its content, as a share of the window's. */
  displayScale?: number;
  overlayStyle?: StyleProp<ViewStyle>;
  options?: SheetSettings & { adjustToContentHeight?: boolean };
};

export type PopupMenuOptions<Row extends ListRow = ListRow> = {
  /** The view that the menu hangs on. */
  buttonRef: RefObject<View | null>;
  list: readonly Row[];
  selectedItemIndex?: number | null;
  width?: number;
  /** The greatest height. */
  height: number;
  itemStyle?: StyleProp<ViewStyle>;
  itemTextStyle?: StyleProp<TextStyle>;
  onSelected?: (row: Row, index: number) => void;
};
