import { StyleSheet, View } from 'react-native';

import type { InstructorRecord } from '@/api/types';
import { ControlName } from '@/components/controls/controlNames';
import { Play } from '@/components/controls/Play';
import { ProfilePhoto } from '@/components/photos/ProfilePhoto';
import { Touchable } from '@/components/pressing/Touchable';

type TeacherPhotoProps = {
  teacher: Partial<InstructorRecord>;
  size?: number;
  /** Neither the photo nor the badge can be pressed. */
  disabled?: boolean;
  onPress: () => void;
  onPressVideo: () => void;
};

/** A teacher's photo, with a play badge on its corner where there are videos. */
export function TeacherPhoto({ teacher, size = 60, disabled = false, onPress, onPressVideo }: TeacherPhotoProps) {
  const { instrctrImage = [], instrctrVido = [] } = teacher;
  return (
    <View>
      <ProfilePhoto
        label="선생님 사진 보기"
        uri={instrctrImage[0]?.fileUrl}
        size={size}
        onPress={disabled ? undefined : onPress}
      />
      {instrctrVido.length > 0 && (
        <Touchable
          aria-label={ControlName.play}
          disabled={disabled}
          hitSlop={BADGE_HIT_SLOP}
          style={styles.play}
          onPress={onPressVideo}
        >
          <Play />
        </Touchable>
      )}
    </View>
  );
}

/** Only away from the photo: towards it, the badge would take the taps on the photo's middle. */
const BADGE_HIT_SLOP = { right: 14, bottom: 20 };

const styles = StyleSheet.create({ play: { position: 'absolute', right: 0, bottom: 0 } });
