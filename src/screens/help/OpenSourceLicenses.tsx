import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Chevron } from '@/components/controls/Chevron';
import { PagedList } from '@/components/list/PagedList';
import AppTheme, { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

import { licences } from './licences';

const list = { entries: licences, keyOf: ({ index }: { index: number }) => index };

/** The packages that the application is built with; one licence can be read at a time. */
export default function OpenSourceLicenses() {
  const [open, setOpen] = useState<number>();
  return (
    <View style={styles.screen}>
      <PagedList
        list={list}
        empty={null}
        topButton={false}
        renderItem={({ index, title, data }) => {
          const isOpen = index === open;
          return (
            <>
              <Touchable
                aria-expanded={isOpen}
                dimmed={0.7}
                style={styles.header}
                onPress={() => setOpen(isOpen ? undefined : index)}
              >
                <Text style={styles.title}>{title}</Text>
                <Chevron direction={isOpen ? 'up' : 'down'} style={styles.arrow} />
              </Touchable>
              {isOpen &&
                data.map(({ content }) => (
                  <Text key={index} style={styles.content}>
                    {content}
                  </Text>
                ))}
            </>
          );
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    padding: 20,
    borderBottomWidth: 1,
    borderBottomColor: '#e0e0e0',
    backgroundColor: colors.white,
  },
  title: { ...AppTheme.h2, flex: 1 },
  arrow: { width: 9, height: 4 },
  content: { margin: 20, ...textSize.body, color: colors.black },
});
