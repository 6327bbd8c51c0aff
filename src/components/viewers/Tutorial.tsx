import { StyleSheet } from 'react-native';

import { TutorialVideoUrl } from '@/base/settings';
import { useGoBack } from '@/navigation/navigation';
import { Video } from '@/platform/Video';

/** Shows once how to pay, and closes. */
export default function Tutorial() {
  const goBack = useGoBack();
  return <Video uri={encodeURI(TutorialVideoUrl)} style={styles.video} onEnd={goBack} />;
}

const styles = StyleSheet.create({ video: { flex: 1, backgroundColor: '#000' } });
