import { StyleSheet, View } from 'react-native';

import Disclosure from '@/components/controls/Disclosure';
import AppTheme from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

import type { PageComponent } from './page';

/** A row of the catalogue: the page's title, file name, description and platforms. */
export function ListItem({ page, onPress }: { page?: PageComponent; onPress: () => void }) {
  if (!page) return null;
  const { title, name, description, platform } = page;
  return (
    <Touchable style={styles.row} onPress={onPress}>
      <View style={styles.texts}>
        <Text style={[styles.title, AppTheme.textBlack]}>{title}</Text>
        <Text style={[styles.file, AppTheme.textBlack]}>{name}.tsx</Text>
        {typeof description === 'string' && <Text style={[styles.description, AppTheme.textBlack]}>{description}</Text>}
        {platform && (
          <View style={styles.chips}>
            {platform.map((entry) => (
              <View key={entry} style={styles.chip}>
                <Text style={[styles.chipText, AppTheme.textBlack]}>{entry}</Text>
              </View>
            ))}
          </View>
        )}
      </View>
      <Disclosure width={13} height={25} borderWidth={2} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    padding: 10,
    borderBottomWidth: 1,
    borderColor: '#f0f0f0',
    backgroundColor: 'white',
  },
  texts: { flex: 1 },
  title: { fontSize: 20 },
  file: { fontSize: 12 },
  description: { fontSize: 10 },
  chips: { flexDirection: 'row', flexWrap: 'wrap' },
  chip: {
    minHeight: 20,
    marginRight: 10,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 10,
    backgroundColor: '#bbb',
  },
  chipText: { fontSize: 10, fontWeight: '600' },
});
