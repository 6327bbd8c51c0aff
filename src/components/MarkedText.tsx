import { StyleSheet } from 'react-native';

import { Text } from './Text';
import { colors } from './theme';

/** A text in which each occurrence of a searched word stands out. It stands inside a `Text`. */
export function MarkedText({ text, keyword }: { text: string; keyword: string | undefined }) {
  if (!keyword) return text;
  return text.split(keyword).flatMap((piece, i) =>
    i === 0
      ? [piece]
      : [
          <Text key={i} style={styles.marked}>
            {keyword}
          </Text>,
          piece,
        ],
  );
}

const styles = StyleSheet.create({ marked: { fontWeight: 'bold', color: colors.black } });
