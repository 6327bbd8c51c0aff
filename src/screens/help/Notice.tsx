import { Image, StyleSheet, View } from 'react-native';

import { getNoticeList, type NoticeRecord } from '@/api/common';
import { dateText, YesNo } from '@/base/utils';
import { PagedList } from '@/components/list/PagedList';
import { usePagedQuery } from '@/components/list/usePagedQuery';
import { Images } from '@/components/look/images';
import AppTheme, { colors } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { useGuardedPress } from '@/components/pressing/useGuardedPress';
import { Text } from '@/components/text/Text';
import { useNavigation } from '@/navigation/navigation';

/** The list of the service's notices. */
export default function Notice() {
  const navigation = useNavigation();
  const notices = usePagedQuery({
    queryKey: ['noticeList'],
    load: (pageNum) => getNoticeList(pageNum, 10),
    pageOf: (page) => page,
    keyOf: ({ noticeNo }) => noticeNo,
    shows: ({ dspyAt }) => YesNo(dspyAt),
  });
  const open = useGuardedPress((noticeNo: number) => navigation.push('NoticeDetail', { noticeNo }));
  return (
    <View style={styles.screen}>
      <PagedList
        list={notices}
        empty="등록된 공지사항이 없습니다."
        topButton={false}
        renderItem={(notice) => <Row notice={notice} onPress={() => open(notice.noticeNo)} />}
      />
    </View>
  );
}

function Row({ notice, onPress }: { notice: NoticeRecord; onPress: () => void }) {
  const { noticeSj, registDt, upendExpsrAt, fileAt } = notice;
  return (
    <Touchable role="link" style={styles.row} onPress={onPress}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={[styles.title, YesNo(upendExpsrAt) && styles.pinned]}>
          {noticeSj}
        </Text>
        {YesNo(fileAt) && (
          <Image accessibilityLabel="첨부파일 있음" source={Images.ic_attach} style={Images.size.ic_attach} />
        )}
      </View>
      <Text style={AppTheme.timeText}>{dateText(registDt, 'yyyy.MM.dd')}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  row: { gap: 6, padding: 20, borderBottomWidth: 1, borderBottomColor: colors.grayE },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { ...AppTheme.h3, flexShrink: 1, lineHeight: 20 },
  pinned: { fontWeight: 'bold', color: colors.main },
});
