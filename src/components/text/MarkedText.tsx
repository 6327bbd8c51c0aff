import { StyleSheet } from 'react-native';

import { colors } from '@/components/look/theme';
import { textElements } from '@/platform/textElements';

import { Text } from './Text';

/** A text with every occurrence of a search word highlighted. To be used inside a `Text`. */
export function MarkedText({ text = '', keyword }: { text?: string; keyword: string | undefined }) {
  if (!keyword) return textElements(text);
  return textElements(
    text.split(keyword).flatMap((piece, i) =>
      i === 0
        ? [piece]
        : [
            <Text key={i} style={styles.marked}>
              {keyword}
            </Text>,
            piece,
          ],
    ),
  );
}

const styles = StyleSheet.create({ marked: { fontWeight: 'bold', color: colors.black } });
