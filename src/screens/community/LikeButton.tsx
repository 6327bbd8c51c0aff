import { Image, StyleSheet } from 'react-native';

import { Images } from '@/components/look/images';
import { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

type LikeButtonProps = {
  liked: boolean;
  likes: number;
  onPress: () => void;
  /** False for comments, which show only the text. */
  withPicture?: boolean;
};

export const LikeButton = ({ liked, likes, onPress, withPicture = true }: LikeButtonProps) => (
  <Touchable
    aria-selected={liked}
    hitSlop={{ top: 13, bottom: 13, left: 10, right: 6 }}
    style={styles.button}
    onPress={onPress}
  >
    {withPicture && (
      <Image
        source={Images.ic_community_like}
        tintColor={liked ? colors.main : undefined}
        style={Images.size.ic_community_like}
      />
    )}
    <Text style={[styles.text, liked && styles.liked]}>{`좋아요 ${likes}`}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  text: { ...textSize.small, color: colors.gray8 },
  liked: { color: colors.main },
});
