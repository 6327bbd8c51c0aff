import { StyleSheet, View } from 'react-native';

import type { CommonCode } from '@/api/types';
import AppTheme, { colors } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

type ChoiceChipsProps = {
  codes: Pick<CommonCode, 'codeId' | 'codeNm'>[];
  isChosen: (codeId: string) => boolean;
  onPress: (codeId: string) => void;
};

/** Chips of which any number can be chosen. */
export const ChoiceChips = ({ codes, isChosen, onPress }: ChoiceChipsProps) => (
  <View style={styles.chips}>
    {codes.map(({ codeId, codeNm }) => {
      const chosen = isChosen(codeId);
      return (
        <Touchable
          key={codeId}
          role="checkbox"
          aria-checked={chosen}
          onPress={() => onPress(codeId)}
          style={[styles.chip, chosen && styles.chosen]}
        >
          <Text style={[AppTheme.h3, chosen ? AppTheme.textMain : AppTheme.textGray8]}>{codeNm}</Text>
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 18,
    borderWidth: 1,
    borderColor: colors.grayF,
    borderRadius: 22,
    backgroundColor: colors.grayF,
  },
  chosen: { borderColor: colors.main, backgroundColor: 'rgba(76, 117, 255, 0.1)' },
});
