import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SampleMedia } from '@/base/settings';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';
import { useNavigation } from '@/navigation/navigation';
import { Animated, interpolate, useAnimatedStyle, useSharedValue, withTiming } from '@/platform/animation';
import { offFullScreen, onFullScreen } from '@/platform/fullScreen';
import { lockOrientation } from '@/platform/orientation';
import { OS } from '@/platform/system';
import { useWindow } from '@/platform/useWindow';
import VideoController from '@/screens/tube/VideoController';
import VideoPlayer from '@/screens/tube/VideoPlayer';
import { useVideo, useVideoDispatch, VideoProvider } from '@/screens/tube/VideoProvider';
import { useAppSelector } from '@/store/hooks';

const { video, audio } = SampleMedia;
const videoList = [video, audio, video].map((uri, index) => ({
  id: `track${index + 1}`,
  title: `track${index + 1}`,
  uri,
}));

/** Plays sample films and music in the video player of the tube screens. */
export default function VideoSample() {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ headerShown: false }), [navigation]);
  useEffect(() => {
    void lockOrientation('landscape').catch(() => undefined);
    return () => {
      void lockOrientation('portrait').catch(() => undefined);
      void offFullScreen();
    };
  }, []);
  return (
    <VideoProvider initialValue={{ videoList }}>
      <Player />
    </VideoProvider>
  );
}

function Player() {
  const window = useWindow();
  const insets = useSafeAreaInsets();
  const playCount = useAppSelector((state) => state.tubeYelu.tubeLimit?.playCount);
  const { videoIndex, fullScreen } = useVideo();
  const { setVideoIndex, setPaused, setEnded, replay } = useVideoDispatch();
  const item = videoList[videoIndex];

  const videoSize = useSharedValue(0);
  useEffect(() => {
    videoSize.set(withTiming(fullScreen ? 1 : 0));
    void (fullScreen ? onFullScreen() : offFullScreen());
  }, [fullScreen, videoSize]);
  const side = (OS === 'ios' ? insets.left : 20) + 10;
  const box = useAnimatedStyle(() => ({
    width: interpolate(videoSize.get(), [0, 1], [window.width * 0.6, window.width]),
    height: interpolate(videoSize.get(), [0, 1], [window.height * 0.5, window.height]),
    top: interpolate(videoSize.get(), [0, 1], [10, 0]),
    left: interpolate(videoSize.get(), [0, 1], [side, 0]),
  }));

  const play = (place: number) => {
    if (place === videoIndex) return replay();
    setVideoIndex(place);
    setPaused(false);
    setEnded(false);
  };
  return (
    <View style={styles.screen}>
      <View style={[styles.facts, { marginLeft: side }]}>
        <View style={styles.half} />
        <Text>{item?.title}</Text>
        <Text>playCount: {playCount}</Text>
      </View>
      <View style={styles.list}>
        {videoList.map(({ id, title }, place) => (
          <Touchable key={id} hitSlop={10} onPress={() => play(place)}>
            <Text>{title || 'untitled'}</Text>
          </Touchable>
        ))}
      </View>
      <Animated.View style={[styles.box, box]}>
        <VideoPlayer key={item?.id} videoSize={videoSize} />
        <VideoController videoSize={videoSize} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, flexDirection: 'row', backgroundColor: '#fff' },
  facts: { width: '60%', margin: 10 },
  half: { height: '50%', marginBottom: 14 },
  list: { flex: 1, gap: 20, paddingTop: 20 },
  box: { position: 'absolute', overflow: 'hidden', backgroundColor: '#111' },
});
