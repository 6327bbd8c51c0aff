import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import IntroAnimation from '@/assets/lottie/intro.json';
import { Lottie } from '@/platform/Lottie';

import { sampleStyles } from './PillButton';

/** Plays the intro animation after the transition to this screen has ended. */
export default function SplashSample() {
  const [playing, setPlaying] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setPlaying(true), 1000);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={sampleStyles.screen}>
      <Lottie source={IntroAnimation} style={styles.box} playing={playing} loop={false} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { width: 300, height: 300, zIndex: 1 } });
