import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { TubeRecord } from '@/api/tube';
import { colors } from '@/components/look/theme';
import { Text } from '@/components/text/Text';
import { Picture } from '@/platform/Picture';

/** The picture of a video with its running time. */
export const Thumbnail = ({ video, style }: { video: TubeRecord; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.box, style]}>
    {video.thumbUrl ? <Picture uri={video.thumbUrl} fit="cover" /> : null}
    <View style={styles.time}>
      <Text style={styles.digits}>{(Number(video.revivTime || 0) * 1000).hhmmss(true)}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  box: { borderRadius: 6, overflow: 'hidden', backgroundColor: colors.grayD },
  time: { position: 'absolute', right: 0, bottom: 0, paddingHorizontal: 5, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  digits: { fontSize: 10, lineHeight: 16, color: colors.white },
});
