import { Component, Suspense, useEffect, useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import Button, { ButtonType } from '@/components/controls/Button';
import { colors, textSize } from '@/components/look/theme';
import { Text } from '@/components/text/Text';

import { allowRetry } from './lazy';

type ScreenErrorBoundaryProps = { children: ReactNode; onLeave: () => void };

/** In milliseconds. Most code loads sooner, and then a spinner would only flicker. */
const SPINNER_DELAY = 300;

/** Shown while the code of a screen loads. */
function Loading() {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), SPINNER_DELAY);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View aria-busy style={[styles.page, styles.centred]}>
      {isLate && <ActivityIndicator aria-label="불러오는 중" size="large" color={colors.main} />}
    </View>
  );
}

/** Wraps every screen: shows a spinner while its code loads, and a way out when loading or rendering fails. */
export class ScreenErrorBoundary extends Component<ScreenErrorBoundaryProps, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  componentWillUnmount() {
    if (this.state.failed) allowRetry();
  }

  retry = () => {
    allowRetry();
    this.setState({ failed: false });
  };

  render() {
    if (!this.state.failed) return <Suspense fallback={<Loading />}>{this.props.children}</Suspense>;
    return (
      <View style={[styles.page, styles.centred]}>
        <Text style={styles.message}>화면을 열 수 없습니다.{'\n'}잠시 후 다시 시도해주세요.</Text>
        <View style={styles.buttons}>
          <Button
            label="돌아가기"
            type={ButtonType.activatedGray}
            containerStyle={styles.button}
            onPress={this.props.onLeave}
          />
          <Button label="다시 시도" containerStyle={styles.button} onPress={this.retry} />
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  centred: { justifyContent: 'center', gap: 24, padding: 20 },
  message: { ...textSize.large, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1 },
});
