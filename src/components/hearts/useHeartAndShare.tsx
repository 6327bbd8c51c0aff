import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { ControlName } from '@/components/controls/controlNames';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useGuardedPress } from '@/components/pressing/useGuardedPress';
import { useNavigation } from '@/navigation/navigation';

import { HeartButton } from './HeartButton';

type HeartAndShareOptions = {
  /** The record is loaded, so there is something to share. */
  isLoaded: boolean;
  /** The record was loaded since the page opened. The heart is hidden before, as an older record may be out of date. */
  isFresh: boolean;
  picked: boolean;
  onHeart: () => void;
  onShare: () => void;
};

/** The two buttons in the header of a product's, a place's and a teacher's page. */
export function useHeartAndShare({ isLoaded, isFresh, picked, onHeart, onShare }: HeartAndShareOptions) {
  const navigation = useNavigation();
  const pressHeart = useGuardedPress(onHeart, 0);
  const pressShare = useGuardedPress(onShare);
  useEffect(() => {
    if (!isLoaded) return;
    navigation.setOptions({
      headerRight: () => (
        <View style={styles.buttons}>
          {isFresh && <HeartButton picked={picked} onPress={pressHeart} />}
          <HeaderButton name={ControlName.share} image="ic_share_18" onPress={pressShare} />
        </View>
      ),
    });
  }, [navigation, isLoaded, isFresh, picked, pressHeart, pressShare]);
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', alignItems: 'center' } });
