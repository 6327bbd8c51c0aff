import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { isWebAddress } from '@/base/safeAddress';
import { Trouble } from '@/components/loading/Trouble';
import { colors } from '@/components/look/theme';
import { useGoBack, useNavigation, useRoute } from '@/navigation/navigation';
import type { RouteParams } from '@/navigation/routes';
import { WebFrame } from '@/platform/WebFrame';

/** A web page inside the application. */
export default function WebViewModal() {
  const { source, title, options }: Partial<RouteParams['WebViewModal']> = useRoute<'WebViewModal'>().params ?? {};
  const navigation = useNavigation();
  const goBack = useGoBack();
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const usable = source && isWebAddress(source.uri);
  const open = useEffectEvent(() => {
    if (title) navigation.setOptions({ title });
    if (!usable) goBack();
  });
  useEffect(() => open(), []);

  if (!usable) return null;
  return (
    <View style={styles.screen}>
      {state === 'loading' && <ActivityIndicator style={StyleSheet.absoluteFill} color={colors.main} />}
      {state === 'failed' ? (
        <Trouble message="페이지를 불러올 수 없습니다." onTryAgain={() => setState('loading')} />
      ) : (
        <WebFrame
          source={source}
          style={styles.page}
          onShown={() => setState((now) => (now === 'loading' ? 'shown' : now))}
          onFailure={() => setState('failed')}
          {...options}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  page: { flex: 1, backgroundColor: 'transparent' },
});
