import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Rating } from '@/components/reviews/Rating';
import { ReviewPicture } from '@/components/reviews/ReviewPicture';
import { Text } from '@/components/text/Text';

import { CardButton, Line } from './ReviewCard';

type ReviewSummaryProps = {
  score?: number;
  date?: string;
  text?: string;
  /** The most lines of it that are shown. */
  lines?: number;
  pictures?: ComponentProps<typeof ReviewPicture>['pictures'];
  /** Below the text. */
  children?: ReactNode;
  onRead: () => void;
  onChange: () => void;
  onDelete: () => void;
};

/** What a member wrote, in a row of a list, and what can be done with it. */
export const ReviewSummary = ({
  score,
  date,
  text,
  lines,
  pictures,
  children,
  onRead,
  onChange,
  onDelete,
}: ReviewSummaryProps) => (
  <>
    <Line />
    <View style={styles.stars}>
      <Rating score={score} starInterval={4} />
      <Text style={styles.date}>{date}</Text>
    </View>
    <Touchable hitSlop={SLOP} style={styles.texts} onPress={onRead}>
      <Text numberOfLines={lines} style={styles.text}>
        {text}
      </Text>
      <ReviewPicture pictures={pictures} />
    </Touchable>
    {children}
    <View style={styles.buttons}>
      <CardButton label="수정" onPress={onChange} />
      <CardButton label="삭제" onPress={onDelete} />
    </View>
  </>
);

/** A review of one line is lower than a thumb. */
const SLOP = { top: 12, bottom: 12 };

const styles = StyleSheet.create({
  stars: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  date: { ...textSize.small, color: colors.gray8 },
  /** A cut text that was stretched to the picture's height would show what is cut off. */
  texts: { flexDirection: 'row', alignItems: 'flex-start', columnGap: 12 },
  text: { flex: 1, ...textSize.body, color: colors.black },
  buttons: { flexDirection: 'row', columnGap: 10 },
});
