import { FlashList, useFlashListContext, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';

type RowProps = ViewProps & { index: number; ref?: Ref<View> };

/**
 * Sizes are measured beside the script: one can arrive after its row has gone, and the library takes it only for a row
 * that the list still has. Anything else would end the application.
 */
function Row({ index, onLayout, ...view }: RowProps) {
  const list = useFlashListContext();
  return <View {...view} onLayout={(event) => list?.getRef()?.getLayout(index) && onLayout?.(event)} />;
}

/** Every list of many rows is made of this one. */
export function List<Entry>(props: FlashListProps<Entry> & { ref?: Ref<FlashListRef<Entry>> }) {
  return <FlashList {...props} CellRendererComponent={Row} />;
}
