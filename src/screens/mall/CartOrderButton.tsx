import { ActivityIndicator } from 'react-native';

import Button, { ButtonType } from '@/components/controls/Button';
import { colors } from '@/components/look/theme';

type CartOrderButtonProps = {
  /** How many lines are selected. */
  count: number;
  /** The cart is still loading or changing. */
  busy: boolean;
  onPress: () => void;
};

/** Orders the selected lines of the cart. */
export const CartOrderButton = ({ count, busy, onPress }: CartOrderButtonProps) => {
  const isWaiting = busy && count > 0;
  return (
    <Button
      type={ButtonType.activatedBlue}
      label={isWaiting ? '' : ['주문하기', count > 0 && `(${count})`].filter(Boolean).join(' ')}
      disabled={busy || count === 0}
      prevComponent={isWaiting && <ActivityIndicator aria-label="주문 준비 중" color={colors.main} />}
      onPress={onPress}
    />
  );
};
