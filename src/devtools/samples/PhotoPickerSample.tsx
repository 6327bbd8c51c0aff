import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { openSettings, PermissionPopupMessages, PERMISSIONS, type Permission } from '@/components/overlays/permissions';
import Popup from '@/components/overlays/Popup';
import { Touchable } from '@/components/pressing/Touchable';
import { ScrollView } from '@/components/scrolling/ScrollView';
import { Text } from '@/components/text/Text';
import {
  E_NO_CAMERA_PERMISSION,
  E_NO_LIBRARY_PERMISSION,
  isPickerFailure,
  pickPhotos,
  takePhoto,
  type PickedPhoto,
} from '@/platform/photoPicker';

const refusals = [
  [E_NO_CAMERA_PERMISSION, PERMISSIONS.ANDROID.CAMERA],
  [E_NO_LIBRARY_PERMISSION, PERMISSIONS.IOS.PHOTO_LIBRARY],
] as const;

const offerSettings = (permission: Permission) =>
  Popup.show({
    title: '권한 설정',
    message: PermissionPopupMessages(permission),
    buttons: ['나중에 하기', '지금 설정'],
    onSelected: (index) => {
      if (index === 1) void openSettings().catch(() => undefined);
    },
  });

const handleFailure = (failure: unknown) => {
  const refused = refusals.find(([code]) => isPickerFailure(failure, code));
  if (refused) offerSettings(refused[1]);
};

const textOf = (value: unknown) => (value instanceof Blob ? `${value.type}, ${value.size}` : String(value));

/** Shows what the photo picker returns for each photo. */
export default function PhotoPickerSample() {
  const [photos, setPhotos] = useState<PickedPhoto[]>([]);
  const choose = (pick: () => Promise<PickedPhoto[]>) => async () => {
    try {
      const picked = await pick();
      if (picked.length) setPhotos(picked);
    } catch (failure) {
      handleFailure(failure);
    }
  };
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <Touchable style={styles.button} onPress={choose(takePhoto)}>
        <Text>Open Camera</Text>
      </Touchable>
      <Touchable style={styles.button} onPress={choose(() => pickPhotos(10))}>
        <Text>Open Photo Picker</Text>
      </Touchable>
      <Text style={styles.heading}>Selected Photo</Text>
      {photos.map((photo, index) => (
        <View key={index} style={styles.photo}>
          {Object.entries(photo)
            .filter(([, value]) => value)
            .map(([name, value]) => (
              <View key={name}>
                <Text style={styles.name}>{name}</Text>
                <Text>{textOf(value)}</Text>
              </View>
            ))}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
  content: { alignItems: 'center', paddingTop: 10 },
  button: { margin: 5, padding: 10, borderRadius: 5, backgroundColor: 'cyan' },
  heading: { marginTop: 30, marginBottom: 10 },
  photo: { alignSelf: 'stretch', margin: 10, padding: 10, borderRadius: 5, backgroundColor: '#ddd' },
  name: { fontWeight: 'bold' },
});
