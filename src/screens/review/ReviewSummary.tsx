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
  /** How many lines of the text are shown at most. */
  lines?: number;
  pictures?: ComponentProps<typeof ReviewPicture>['pictures'];
  /** Shown below the text. */
  children?: ReactNode;
  onRead: () => void;
  onChange: () => void;
  onDelete: () => void;
};

/** The member's own review in a list, with buttons to change and delete it. */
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

/** Enlarges the touch area, as a review of one line is too low for a thumb. */
const SLOP = { top: 12, bottom: 12 };

const styles = StyleSheet.create({
  stars: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  date: { ...textSize.small, color: colors.gray8 },
  /** Not stretched: a text as high as the picture would show the lines that `numberOfLines` cuts off. */
  texts: { flexDirection: 'row', alignItems: 'flex-start', columnGap: 12 },
  text: { flex: 1, ...textSize.body, color: colors.black },
  buttons: { flexDirection: 'row', columnGap: 10 },
});
