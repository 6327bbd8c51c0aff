import { Image, StyleSheet, View } from 'react-native';

import type { TubeCardRecord, TubeRecord } from '@/api/tube';
import { Images } from '@/components/look/images';
import AppTheme, { colors } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { ScrollView } from '@/components/scrolling/ScrollView';
import { Text } from '@/components/text/Text';

import { Thumbnail } from './Thumbnail';
import { usePlay } from './usePlay';
import { NewDot, VideoFlags } from './VideoFlags';

type TubeYeluMainCardProps = { title: string; card: TubeCardRecord; onPressCard: (card: TubeCardRecord) => void };

/** Some videos of a category; its title leads to all of them. */
export function TubeYeluMainCard({ title, card, onPressCard }: TubeYeluMainCardProps) {
  return (
    <View style={styles.card}>
      <Touchable hitSlop={10} style={styles.heading} onPress={() => onPressCard(card)}>
        <Text numberOfLines={1} style={[AppTheme.h2, styles.title]}>
          {title}
        </Text>
        <Image source={Images.icon_arrow_back} style={Images.size.icon_arrow_back} />
      </Touchable>
      {card.tubeList?.length ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.row}
          contentContainerStyle={styles.tiles}
        >
          {card.tubeList.map((video) => (
            <TubeYeluMainCardItem key={video.tubeNo} video={video} />
          ))}
        </ScrollView>
      ) : null}
    </View>
  );
}

/** One video: a tap plays it. */
function TubeYeluMainCardItem({ video }: { video: TubeRecord }) {
  const play = usePlay();
  return (
    <Touchable style={styles.tile} onPress={() => play([video])}>
      <Thumbnail video={video} style={styles.picture} />
      <VideoFlags video={video} style={styles.flags} />
      <Text style={[AppTheme.h3, styles.name]}>
        {video.sj}
        <NewDot video={video} />
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 10, paddingVertical: 30, backgroundColor: colors.white },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 24,
    paddingHorizontal: 20,
  },
  title: { width: '75%' },
  row: { marginTop: 13 },
  tiles: { paddingLeft: 20, paddingRight: 7 },
  tile: { width: 133, marginRight: 13 },
  picture: { height: 100 },
  flags: { marginTop: 10 },
  name: { marginTop: 6, lineHeight: 20 },
});
