/*
 * Draws the child card shared by the pages that list children, along with the sample child they
 * fill it with. The callbacks decide what a card can do: `onSelect` makes the whole card pressable
 * and `onPressModify` adds the edit button. The card keeps no state, so the page that draws it
 * holds the selection and passes it back as `selected`.
 */
import { Image, StyleSheet, View } from 'react-native';

import { SamplePictureUrl } from '@/base/settings';
import AppTheme, { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

/** The sample child on every card. JavaScript reads this birthday as midnight UTC. */
export const sampleChild = { uri: SamplePictureUrl, name: '김하늘', birthday: new Date('2020-02-18') };

/**
 * Ages are rounded up in units of 30 days and not by calendar month. A child 365 days old gives
 * 365 / 30 = 12.17 and is shown as 13개월, while one born this very moment is shown as 0개월.
 */
const MONTH = 30 * 24 * 60 * 60 * 1000;

/** The birthday, the age in months of 30 days, and the sex: "2020.02.18 / 5개월 여아". */
export const birthdayLine = (birthday: Date, gender?: string, now = Date.now()) =>
  `${birthday.format('yyyy.MM.dd')} / ${Math.ceil((now - birthday.getTime()) / MONTH)}개월 ${gender === 'F' ? '여' : '남'}아`;

type ChildItemProps = {
  uri: string;
  name: string;
  birthday: Date;
  /**
   * "F" reads 여; any other value, a missing one included, reads 남.
   */
  gender?: string;
  selected?: boolean;
  onSelect?: () => void;
  /** Adds an edit button. */
  onPressModify?: () => void;
};

/** A child's card. */
export function ChildItem({ uri, name, birthday, gender, selected = false, onSelect, onPressModify }: ChildItemProps) {
  // A plain view is used when there is nothing to select. ChildManage passes just `onPressModify`
  // and ChildManageDelete just `onSelect`, so neither page puts the edit button inside a pressable
  // card.
  const Card = onSelect ? Touchable : View;
  return (
    <Card onPress={onSelect} style={[styles.card, selected && styles.selected]}>
      <Image source={{ uri }} style={styles.photo} />
      <View style={styles.texts}>
        <Text style={AppTheme.h2n}>{name}</Text>
        <Text style={textSize.small}>{birthdayLine(birthday, gender)}</Text>
      </View>
      {onPressModify && (
        <Touchable hitSlop={10} onPress={onPressModify} style={styles.button}>
          <Text style={AppTheme.font12}>수정</Text>
        </Touchable>
      )}
    </Card>
  );
}

/**
 * `selected` comes after `card` in the style list, so its border colour wins. The photo's radius
 * is half its side, which makes it round.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginBottom: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.grayE,
    borderRadius: 6,
    backgroundColor: colors.white,
    boxShadow: '0 0 8px rgba(0, 0, 0, 0.08)',
  },
  selected: { borderColor: colors.main },
  photo: { width: 60, height: 60, borderRadius: 30, backgroundColor: colors.grayF },
  texts: { flex: 1, gap: 6 },
  button: { paddingVertical: 4, paddingHorizontal: 10, borderWidth: 1, borderColor: colors.black },
});
