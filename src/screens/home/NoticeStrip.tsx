import { StyleSheet, View } from 'react-native';

import type { NoticeRecord } from '@/api/common';
import { ControlName } from '@/components/controls/controlNames';
import AppTheme, { colors } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';
import { useNavigation } from '@/navigation/navigation';

/** The newest notice, with a button that opens the list of notices. */
export function NoticeStrip({ notice }: { notice?: NoticeRecord }) {
  const navigation = useNavigation();
  return (
    <View style={styles.strip}>
      {notice && (
        <>
          <Text style={[AppTheme.h3, AppTheme.bold]}>공지</Text>
          <View style={styles.bar} />
          <Touchable
            role="link"
            style={styles.title}
            onPress={() => navigation.navigate('NoticeDetail', { noticeNo: notice.noticeNo })}
          >
            <Text numberOfLines={1} style={AppTheme.h3}>
              {notice.noticeSj}
            </Text>
          </Touchable>
          <Touchable
            role="link"
            aria-label={`공지 ${ControlName.more}`}
            style={styles.more}
            onPress={() => navigation.navigate('Notice')}
          >
            <View style={styles.line} />
            <View style={[styles.line, styles.upright]} />
          </Touchable>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { height: 60, flexDirection: 'row', alignItems: 'center', paddingLeft: 20, backgroundColor: colors.white },
  bar: { width: 1, height: 12, marginHorizontal: 10, backgroundColor: colors.grayD },
  title: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  more: { width: 54, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute', width: 14, height: 1.5, backgroundColor: colors.black },
  upright: { transform: [{ rotate: '90deg' }] },
});
