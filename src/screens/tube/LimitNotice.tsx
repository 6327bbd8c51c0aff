import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ControlName } from '@/components/controls/controlNames';
import { colors } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';
import { useGoBack } from '@/navigation/navigation';

import { BackIcon } from './PlayerIcons';
import TubeLimitButton from './TubeLimitButton';
import { useVideo } from './VideoProvider';
import { LIMIT_REACHED } from './viewingLimit';

/** Replaces the player's controls when the viewing limit is used up. */
export function LimitNotice() {
  const goBack = useGoBack();
  const insets = useSafeAreaInsets();
  const { fullScreen } = useVideo();
  return (
    <View style={styles.veil}>
      <Text style={styles.notice}>{LIMIT_REACHED}</Text>
      {fullScreen && (
        <>
          {/* Not every phone has a back key. */}
          <Touchable
            aria-label={ControlName.back}
            hitSlop={10}
            style={[styles.leave, { top: insets.top + 20, left: insets.left + 20 }]}
            onPress={goBack}
          >
            <BackIcon />
          </Touchable>
          <TubeLimitButton shadowStyle={{ bottom: insets.bottom }} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  notice: { paddingHorizontal: 20, fontSize: 18, lineHeight: 26, textAlign: 'center', color: colors.white },
  leave: { position: 'absolute' },
});
