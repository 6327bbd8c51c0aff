import { StyleSheet, View } from 'react-native';

import AppTheme, { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

import { hourText } from './homeClass';

const groups = [
  { label: '오전', hours: [10, 11] },
  { label: '오후', hours: [12, 13, 14, 15, 16, 17, 18, 19, 20] },
];

type ReservationSelectTimeFormProps = {
  times: (number | string)[];
  selectedTime: string | undefined;
  onSelect: (hour: string) => void;
};

/** The hours of a day. Those at which the teacher can't come are grey and disabled. */
export function ReservationSelectTimeForm({ times, selectedTime, onSelect }: ReservationSelectTimeFormProps) {
  const offered = times.map(hourText);
  return (
    <View>
      <Text style={styles.label}>선생님이 방문할 시간을 선택해주세요</Text>
      {groups.map(({ label, hours }) => (
        <View key={label} style={styles.group}>
          <Text style={styles.half}>{label}</Text>
          <View role="radiogroup" style={styles.cells}>
            {hours.map((hour) => (
              <TimeCell
                key={hour}
                name={`${label} ${hour > 12 ? hour - 12 : hour}:00`}
                label={`${hour > 12 ? hour - 12 : hour}:00`}
                disabled={!offered.includes(hourText(hour))}
                chosen={selectedTime === hourText(hour)}
                onPress={() => onSelect(hourText(hour))}
              />
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

type TimeCellProps = { name: string; label: string; disabled: boolean; chosen: boolean; onPress: () => void };

const TimeCell = ({ name, label, disabled, chosen, onPress }: TimeCellProps) => (
  <Touchable
    role="radio"
    aria-label={name}
    aria-checked={chosen}
    disabled={disabled}
    style={[styles.cell, disabled && AppTheme.bgGrayF, chosen && styles.chosen]}
    onPress={onPress}
  >
    <Text style={[AppTheme.h3, disabled && AppTheme.textGrayA, chosen && AppTheme.textMain]}>{label}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  label: { ...textSize.large, marginTop: 24, marginBottom: 10 },
  group: { marginBottom: 16 },
  half: { ...textSize.body, marginBottom: 8, color: colors.gray8 },
  cells: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  cell: {
    width: '31%',
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.grayD,
    borderRadius: 6,
  },
  chosen: { borderColor: colors.main },
});
