import { useRef, useState, type RefObject } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';
import { optionList } from '@/platform/accessibility';
import { useWindow } from '@/platform/useWindow';

import type { ListProps, PopupButton } from './popupOptions';
import type { SheetHandle } from './Sheet';

/** The list scrolls to the row selected at the start only if its index is this or higher. */
const FIRST_SCROLLED_ROW = 3;
const LINE_HEIGHT = 24;
/** The space below the last row. In a list without buttons, the system's bar covers it. */
const END_SPACE = 35;

/** The content and settings that turn a bottom sheet into a choice list; an empty object without `listProps`. */
export function usePopupFlatList(
  sheet: RefObject<SheetHandle | null>,
  buttons: readonly PopupButton[],
  pressedButton: RefObject<number | null>,
  listProps: ListProps | undefined,
) {
  const window = useWindow();
  const { bottom } = useSafeAreaInsets();
  const rows = useRef<FlatList>(null);
  const scrolled = useRef(false);
  const [selected, setSelected] = useState(listProps?.selectedItemIndex ?? null);
  const [listHeight, setListHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  if (!listProps) return {};

  const { list = [], itemHeight = 60, withHandle = true, closeSelected = false, renderItemContent } = listProps;

  const press = (index: number) => {
    setSelected(index);
    listProps.onSelectedItem?.(list[index]!, index);
    if (closeSelected || buttons.length === 0) sheet.current?.close();
  };
  const showSelected = () => {
    if (scrolled.current || selected === null || selected < FIRST_SCROLLED_ROW || selected >= list.length) return;
    scrolled.current = true;
    setTimeout(() => rows.current?.scrollToIndex({ index: selected, animated: true }));
  };

  const body = (
    <View style={styles.body}>
      <FlatList
        ref={rows}
        {...optionList}
        data={list}
        initialNumToRender={40}
        extraData={selected}
        keyExtractor={(row, index) => `${index}-${row.name}`}
        getItemLayout={(_, index) => ({ length: itemHeight, offset: itemHeight * index, index })}
        scrollEnabled={contentHeight > listHeight + 1}
        onLayout={(event) => setListHeight(event.nativeEvent.layout.height)}
        onContentSizeChange={(_, height) => setContentHeight(height)}
        style={styles.list}
        contentContainerStyle={[styles.content, buttons.length === 0 && { paddingBottom: Math.max(END_SPACE, bottom) }]}
        renderItem={({ item, index }) => {
          const chosen = index === selected;
          const disabled = item.disabled === true;
          return (
            <Touchable
              role="option"
              aria-selected={chosen}
              disabled={disabled}
              onPress={() => press(index)}
              onLayout={index === 0 ? showSelected : undefined}
              style={!renderItemContent && [styles.row, { height: itemHeight }]}
            >
              {renderItemContent ? (
                renderItemContent({ item, index, selected: chosen, disabled })
              ) : (
                <Text
                  numberOfLines={Math.max(1, Math.floor(itemHeight / LINE_HEIGHT))}
                  style={[styles.name, chosen && styles.selected, disabled && styles.disabled, item.textStyle]}
                >
                  {item.name}
                </Text>
              )}
            </Touchable>
          );
        }}
      />
    </View>
  );
  return {
    body,
    settings: { withHandle, scrolls: contentHeight > listHeight + 1, topOffset: window.height / 2 },
    finish: () =>
      listProps.onSelected?.(selected === null ? null : (list[selected] ?? null), selected, pressedButton.current),
  };
}

const styles = StyleSheet.create({
  body: { flexShrink: 1, paddingTop: 15, backgroundColor: colors.white },
  list: { flexGrow: 0 },
  content: { justifyContent: 'center', minHeight: 200, paddingTop: 20, paddingBottom: END_SPACE },
  row: { justifyContent: 'center', paddingHorizontal: 20 },
  name: { fontSize: 16, lineHeight: LINE_HEIGHT, letterSpacing: -0.16, textAlign: 'center', color: '#aaa' },
  selected: { fontWeight: 'bold', color: '#111' },
  disabled: { color: '#ddd' },
});
