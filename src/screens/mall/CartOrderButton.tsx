import { ActivityIndicator } from 'react-native';

import Button, { ButtonType } from '@/components/controls/Button';
import { colors } from '@/components/look/theme';

type CartOrderButtonProps = {
  /** Of the selected lines. */
  count: number;
  /** What is selected isn't settled yet. */
  busy: boolean;
  onPress: () => void;
};

/** Orders what is selected in the cart. */
export const CartOrderButton = ({ count, busy, onPress }: CartOrderButtonProps) => {
  const waits = busy && count > 0;
  return (
    <Button
      type={ButtonType.activatedBlue}
      label={waits ? '' : ['주문하기', count > 0 && `(${count})`].filter(Boolean).join(' ')}
      disabled={busy || count === 0}
      prevComponent={waits && <ActivityIndicator aria-label="주문 준비 중" color={colors.main} />}
      onPress={onPress}
    />
  );
};
