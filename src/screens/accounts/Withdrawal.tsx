import { View } from 'react-native';

import AppTheme from '@/components/look/theme';

import { WithdrawalFinal } from './WithdrawalFinal';

export default function Withdrawal() {
  return (
    <View style={[AppTheme.flex1, AppTheme.bgWhite]}>
      <WithdrawalFinal />
    </View>
  );
}
