import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Carousel } from '@/components/swiper/Carousel';
import { Text } from '@/components/text/Text';
import { useSharedValue } from '@/platform/animation';
import { useWindow } from '@/platform/useWindow';

import { useCarouselOptions } from './CarouselOptions';
import { MakeMonthPreset } from './months';
import { sampleStyles } from './PillButton';

/** The current month and the next eleven. */
function makeMonths() {
  const next = new Date();
  next.setDate(1); // from the 31st, adding a month could skip a shorter one
  next.add('m', 1);
  return Array.from({ length: 12 }, (_, index) => MakeMonthPreset(next, index - 1));
}

const monthOf = (date: Date) => date.getMonth() + 1;

export default function CalendarSample() {
  const { width } = useWindow();
  const [months] = useState(makeMonths);
  const [month, setMonth] = useState(monthOf(months[0]!.startDate));
  const position = useSharedValue(0);
  const { isVertical, snap, buttons } = useCarouselOptions();
  return (
    <View style={[sampleStyles.screen, styles.screen]}>
      <View style={styles.box}>
        <Text>{month}월</Text>
        <Carousel
          key={String(isVertical)}
          data={months}
          width={width}
          height={width * 0.6}
          progress={position}
          vertical={isVertical}
          snap={snap}
          parallax={{ scale: 0.9, offset: 50 }}
          onSnapToItem={(index) => setMonth(monthOf(months[index]!.startDate))}
          renderItem={({ item }) => (
            <View style={styles.page}>
              <Text>{monthOf(item.startDate)}</Text>
            </View>
          )}
        />
      </View>
      {buttons}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { paddingHorizontal: 0 },
  box: { alignItems: 'center', marginVertical: 10 },
  page: { flex: 1, backgroundColor: 'bisque' },
});
