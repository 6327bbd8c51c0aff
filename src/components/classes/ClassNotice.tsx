import { Pressable, StyleSheet, View } from 'react-native';

import type { MyClassRecord } from '@/api/types';
import { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';
import { useNavigation } from '@/navigation/navigation';

type ClassNoticeProps = {
  info: Pick<MyClassRecord, 'bbsInfo' | 'classNo' | 'schdulNo'>;
  /** The notice can't be opened. */
  still?: boolean;
};

/** The newest notice on the board of a class. */
export function ClassNotice({ info: { bbsInfo, classNo, schdulNo }, still = false }: ClassNoticeProps) {
  const navigation = useNavigation();
  const content = (
    <>
      <Text style={styles.board}>{bbsInfo?.bbsManageNm || '공지'}</Text>
      <View style={styles.bar} />
      <Text numberOfLines={1} style={styles.title}>
        {bbsInfo?.bbsSj || '등록된 공지 사항이 없습니다.'}
      </Text>
    </>
  );
  if (still) return <View style={styles.row}>{content}</View>;
  if (!bbsInfo?.bbsSj)
    return (
      // Catches the tap, which would otherwise open the class around the notice.
      <Pressable accessible={false} tabIndex={-1} style={styles.row}>
        {content}
      </Pressable>
    );
  return (
    <Touchable
      style={styles.row}
      onPress={() =>
        navigation.navigate('CommunityArticleDetail', {
          bbsNo: bbsInfo.bbsNo,
          keyName: `ArticleListItem_${bbsInfo.bbsNo}`,
          article: bbsInfo,
          type: 'Class',
          classNo,
          schdulNo,
        })
      }
    >
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: colors.grayF,
  },
  board: { ...textSize.small, fontWeight: 'bold', color: colors.black },
  bar: { width: 1, height: 10, marginHorizontal: 8, backgroundColor: colors.grayD },
  title: { flex: 1, ...textSize.small, color: colors.black },
});
