import { StyleSheet, View } from 'react-native';

import type { TubeRecord } from '@/api/tube';
import { Heart } from '@/components/hearts/Heart';
import AppTheme, { colors, textSize } from '@/components/look/theme';
import { Text } from '@/components/text/Text';

import { NewDot, VideoFlags } from './VideoFlags';

type VideoDetailsProps = { video: TubeRecord; isPick: boolean | undefined; handlePick: () => void };

/** The title and the description of the current video. */
export function VideoDetails({ video, isPick, handlePick }: VideoDetailsProps) {
  return (
    <View style={styles.block}>
      <VideoFlags video={video} />
      <View accessible style={styles.title}>
        <Text numberOfLines={1} style={[AppTheme.h2, styles.name]}>
          {video.sj}
        </Text>
        <NewDot video={video} />
      </View>
      <Text numberOfLines={1} style={styles.description}>
        {video.dc}
      </Text>
      {isPick !== undefined && <Heart picked={isPick} hitSlop={10} style={styles.heart} onPress={handlePick} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: 10, paddingLeft: 20 },
  title: { flexDirection: 'row', marginTop: 6 },
  name: { flexShrink: 1, lineHeight: 24 },
  description: { marginTop: 2, ...textSize.small, color: colors.gray8 },
  heart: { position: 'absolute', top: 10, right: 20 },
});
