import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { TubeRecord } from '@/api/tube';
import AppTheme from '@/components/look/theme';
import { Text } from '@/components/text/Text';

type VideoFlagsProps = { video: TubeRecord; best?: string; style?: StyleProp<ViewStyle> };

/** The flags "Best" and "PREMIUM" of a video. */
export const VideoFlags = ({ video: { tubeTy }, best = 'Best', style }: VideoFlagsProps) => (
  <View style={[styles.row, style]}>
    {tubeTy?.includes('B') && (
      <View style={[AppTheme.flag, AppTheme.flagBest]}>
        <Text style={AppTheme.flagText}>{best}</Text>
      </View>
    )}
    {tubeTy?.includes('P') && (
      <View style={[AppTheme.flag, AppTheme.flagPremium]}>
        <Text style={AppTheme.flagText}>PREMIUM</Text>
      </View>
    )}
  </View>
);

/** The red dot after the title of a new video. */
export const NewDot = ({ video: { tubeTy } }: { video: TubeRecord }) =>
  tubeTy?.includes('N') ? <View aria-label="새 영상" style={AppTheme.newMark} /> : null;

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 4, height: 19, overflow: 'hidden' } });
