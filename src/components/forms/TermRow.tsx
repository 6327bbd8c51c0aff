import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { TermsRecord } from '@/api/types';
import { YesNo } from '@/base/utils';
import { Chevron } from '@/components/controls/Chevron';
import { Images } from '@/components/look/images';
import AppTheme, { textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';
import { useNavigation } from '@/navigation/navigation';

type TermRowProps = {
  term: Pick<TermsRecord, 'agreeSj' | 'agreeDc' | 'essntlAt'>;
  checked: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** One of the terms to agree to, with a button that opens its text. */
export function TermRow({ term, checked, onPress, style }: TermRowProps) {
  const navigation = useNavigation();
  const { agreeSj, agreeDc, essntlAt } = term;
  const read = () =>
    navigation.navigate('AgreeTerms', { termsList: [term], title: agreeSj.replace(/[([|].*/g, '') || undefined });
  return (
    <View style={[styles.row, style]}>
      <Touchable role="checkbox" aria-checked={checked} onPress={onPress} style={styles.term}>
        <View style={[AppTheme.checkBoxRound, checked ? AppTheme.bgMain : AppTheme.checkInactive]}>
          {checked && <Image source={Images.ic_check_10} style={Images.size.ic_check_10} />}
        </View>
        <Text style={[AppTheme.h3, styles.title, !checked && AppTheme.textGrayA]}>
          {`${agreeSj} ${YesNo(essntlAt) ? '(필수)' : '(선택)'}`}
        </Text>
      </Touchable>
      {!!agreeDc && (
        <Touchable aria-label={`${agreeSj} 보기`} hitSlop={5} onPress={read} style={styles.read}>
          <Chevron direction="right" faint={!checked} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  term: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  title: { ...textSize.body, flexShrink: 1 },
  read: { width: 34, height: 34, alignItems: 'center', justifyContent: 'center' },
});
