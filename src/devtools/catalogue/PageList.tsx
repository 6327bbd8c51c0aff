import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { LayoutAnimation, Pressable, SectionList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import Disclosure from '@/components/controls/Disclosure';
import AppTheme from '@/components/look/theme';
import { Text } from '@/components/text/Text';
import { useNavigation } from '@/navigation/navigation';

import { ListItem } from './ListItem';
import { screenNameOf, type PageSection } from './page';

/** Lists a catalogue's pages in sections. A press on a section's heading expands it. */
export function PageList({ list }: { list: readonly PageSection[] }) {
  // The catalogue has its own stack, whose routes are named after the pages and unknown to the application's types.
  const navigation = useNavigation() as unknown as NativeStackNavigationProp<Record<string, undefined>>;
  const insets = useSafeAreaInsets();
  const [open, setOpen] = useState<Record<string, boolean>>({});
  return (
    <SectionList
      sections={list.map((section) => ({ ...section, data: open[section.title] ? section.data : [] }))}
      keyExtractor={({ name }) => name}
      stickySectionHeadersEnabled={false}
      style={styles.list}
      contentContainerStyle={{ flexGrow: 1, paddingBottom: insets.bottom }}
      ListEmptyComponent={<Text style={styles.empty}>페이지 리스트가 없습니다.</Text>}
      renderSectionHeader={({ section: { title } }) => (
        <Pressable
          role="button"
          aria-expanded={Boolean(open[title])}
          style={styles.header}
          onPress={() => {
            LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
            setOpen({ ...open, [title]: !open[title] });
          }}
        >
          <Text style={[styles.title, AppTheme.textBlack]}>
            {`${title} (${list.find((section) => section.title === title)?.data.length})`}
          </Text>
          <Disclosure width={13} height={25} borderWidth={2} direction={open[title] ? 'up' : 'down'} />
        </Pressable>
      )}
      renderItem={({ item }) => <ListItem page={item} onPress={() => navigation.navigate(screenNameOf(item))} />}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: '#fff' },
  empty: { flex: 1, textAlign: 'center', textAlignVertical: 'center', marginTop: '60%' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 50,
    paddingHorizontal: 10,
    backgroundColor: '#f0f0f0',
  },
  title: { fontSize: 20 },
});
