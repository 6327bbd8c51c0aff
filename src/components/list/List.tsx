import { FlashList, useFlashListContext, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';

import { useEndSpace } from '@/components/scrolling/useEndSpace';

type RowProps = ViewProps & { index: number; ref?: Ref<View> };

/**
 * Sizes are measured beside the script: one can arrive after its row has gone, and the library takes it only for a row
 * that the list still has. Anything else would end the application.
 */
function Row({ index, onLayout, ...view }: RowProps) {
  const list = useFlashListContext();
  return <View {...view} onLayout={(event) => list?.getRef()?.getLayout(index) && onLayout?.(event)} />;
}

/** Every list of many rows is made of this one. Its last row can be read above the system's bar. */
export function List<Entry>(props: FlashListProps<Entry> & { ref?: Ref<FlashListRef<Entry>> }) {
  const { contentContainerStyle } = props;
  return (
    <FlashList
      {...props}
      contentContainerStyle={[contentContainerStyle, useEndSpace(contentContainerStyle)]}
      CellRendererComponent={Row}
    />
  );
}
