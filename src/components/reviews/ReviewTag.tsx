import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ReviewCommonCodes } from '@/base/constants';
import { Images } from '@/components/look/images';
import AppTheme from '@/components/look/theme';
import { Text } from '@/components/text/Text';

type ReviewTagProps = { codeId: string; style?: StyleProp<ViewStyle> };

/** One of the fixed comments that a parent can choose for a class, with its icon. */
export function ReviewTag({ codeId, style }: ReviewTagProps) {
  const tag = ReviewCommonCodes.find((code) => code.codeId === codeId);
  return (
    <View style={[styles.pill, style]}>
      {tag && (
        <>
          <Image source={Images[tag.icon]} style={Images.size[tag.icon]} />
          <Text style={AppTheme.font12}>{tag.codeNm}</Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 5,
    height: 29,
    paddingHorizontal: 12,
    borderRadius: 14.5,
    backgroundColor: 'rgba(76, 117, 255, 0.1)',
  },
});
