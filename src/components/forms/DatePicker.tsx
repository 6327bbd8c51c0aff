import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import DropDownSelect from './DropDownSelect';

const YEARS = 20;

type DateParts = { year?: number; month?: number; day?: number };
type DatePickerProps = {
  /** The date at start; later changes aren't followed. */
  date?: Date;
  /** Called at the start and after each change, as soon as year, month and day are chosen. */
  onSelectDate?: (date: Date) => void;
  style?: StyleProp<ViewStyle>;
};

const upTo = (count: number) => Array.from({ length: count }, (_, i) => i + 1);
const daysOf = ({ year, month }: DateParts) => (year && month ? new Date(year, month, 0).getDate() : 0);

/** Year, month and day as three select boxes. */
export default function DatePicker({ date, onSelectDate, style }: DatePickerProps) {
  const [parts, setParts] = useState<DateParts>(() =>
    date ? { year: date.getFullYear(), month: date.getMonth() + 1, day: date.getDate() } : {},
  );
  const [years] = useState(() => {
    const now = new Date().getFullYear();
    return Array.from({ length: YEARS }, (_, i) => now - i);
  });
  const report = useEffectEvent((chosen: Date) => onSelectDate?.(chosen));
  useEffect(() => {
    const { year, month, day } = parts;
    if (year && month && day) report(new Date(year, month - 1, day));
  }, [parts]);

  const change = (changed: DateParts) =>
    setParts((before) => {
      const after = { ...before, ...changed };
      // A day that the new month doesn't have is cleared: the parent chooses it again.
      const missing = after.day !== undefined && after.year && after.month && after.day > daysOf(after);
      return missing ? { ...after, day: undefined } : after;
    });

  const boxes = [
    { part: 'year', items: years, placeHolder: '연도' },
    { part: 'month', items: upTo(12), placeHolder: '월' },
    { part: 'day', items: upTo(daysOf(parts)), placeHolder: '일' },
  ] as const;
  return (
    <View style={[styles.row, style]}>
      {boxes.map(({ part, items, placeHolder }) => (
        <DropDownSelect
          key={part}
          items={items}
          placeHolder={placeHolder}
          selectedIndex={items.indexOf(parts[part] ?? 0)}
          onSelect={(entry) => entry && change({ [part]: entry.value })}
          style={styles.box}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  box: { flex: 1, paddingHorizontal: 12 },
});
