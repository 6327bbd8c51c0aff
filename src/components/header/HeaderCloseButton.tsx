import type { StyleProp, ViewStyle } from 'react-native';

import { ControlName } from '@/components/controls/controlNames';
import { useGoBack } from '@/navigation/navigation';
import type { DrawingProps } from '@/platform/Drawing';

import { HeaderButton } from './HeaderButton';

type HeaderCloseButtonProps = {
  style?: StyleProp<ViewStyle>;
  imageStyle?: DrawingProps['style'];
  /** Called instead of going back. */
  onPressBack?: () => void;
};

export function HeaderCloseButton({ onPressBack, ...looks }: HeaderCloseButtonProps) {
  const goBack = useGoBack();
  return <HeaderButton name={ControlName.close} image="ic_delete_12" onPress={onPressBack ?? goBack} {...looks} />;
}
