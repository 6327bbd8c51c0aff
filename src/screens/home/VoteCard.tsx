import { Image, StyleSheet, View } from 'react-native';

import { Images } from '@/components/look/images';
import { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

import type { VoteCategory, VoteOption } from './voteCards';

type VoteCardProps = {
  card: VoteOption;
  category: Pick<VoteCategory, 'cardThemeColor' | 'selectBorderColor'>;
  number: number;
  selected: boolean;
  /** Adds a sticker over the card's right edge. */
  surprise?: boolean;
  onPress: () => void;
};

/** A teaching aid to vote for. */
export function VoteCard({ card, category, number, selected, surprise = false, onPress }: VoteCardProps) {
  const { title, text, image, imageStyle } = card;
  const { cardThemeColor, selectBorderColor } = category;
  return (
    <Touchable
      role="radio"
      aria-checked={selected}
      aria-label={`${number}번 ${title}`}
      style={[styles.card, { borderColor: selected ? selectBorderColor : colors.white }]}
      onPress={onPress}
    >
      <View style={[styles.band, { backgroundColor: cardThemeColor }]}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </View>
      <View style={styles.picture}>
        <Image source={Images[image]} style={[imageStyle, styles.image]} />
      </View>
      <Text style={styles.text}>{text}</Text>
      <View style={[styles.circle, selected && { borderColor: selectBorderColor }]}>
        {selected && <View style={[styles.dot, { backgroundColor: selectBorderColor }]} />}
      </View>
      <View style={styles.gear}>
        <Image source={Images.numberGear} style={styles.gearPicture} />
        <Text style={styles.number}>{number}</Text>
      </View>
      {surprise && (
        <View style={styles.ping}>
          <Image source={Images.pingGear} style={styles.pingPicture} />
          <Text style={styles.pingText}>{'수업시간,\n산타의\n깜짝선물!'}</Text>
        </View>
      )}
    </Touchable>
  );
}

const GEAR = 44;
const PING = 84;
const whole = { position: 'absolute', width: '100%', height: '100%', resizeMode: 'contain' } as const;

const styles = StyleSheet.create({
  card: { flex: 1, alignItems: 'center', borderWidth: 4, borderRadius: 16, backgroundColor: colors.white },
  band: {
    alignSelf: 'stretch',
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    paddingLeft: 22,
    paddingRight: 4,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
  title: { ...textSize.body, fontWeight: 'bold', color: colors.white },
  picture: { height: 125, alignItems: 'center', justifyContent: 'center' },
  image: { resizeMode: 'contain' },
  text: { minHeight: 36, paddingHorizontal: 6, ...textSize.small, textAlign: 'center', color: colors.black },
  circle: {
    width: 24,
    height: 24,
    marginVertical: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.grayD,
    borderRadius: 12,
  },
  dot: { width: 12, height: 12, borderRadius: 6 },
  gear: {
    position: 'absolute',
    top: -18,
    left: -18,
    width: GEAR,
    height: GEAR,
    alignItems: 'center',
    justifyContent: 'center',
  },
  gearPicture: whole,
  number: { ...textSize.body, fontWeight: 'bold', color: colors.white },
  ping: {
    position: 'absolute',
    top: 34,
    right: -PING / 2,
    width: PING,
    height: PING,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  pingPicture: whole,
  pingText: { fontSize: 10, lineHeight: 14, fontWeight: 'bold', textAlign: 'center', color: colors.white },
});
