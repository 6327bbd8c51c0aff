import { View } from 'react-native';

import AppTheme from '@/components/theme';

/** The round mark of a choice, for rows that are pressed as a whole. */
export const RadioMark = ({ selected }: { selected: boolean }) => (
  <View style={[AppTheme.radio, selected && AppTheme.radioActive]}>
    <View style={[AppTheme.radioMark, selected ? AppTheme.bgMain : AppTheme.bgGrayD]} />
  </View>
);
