import { Image, StyleSheet, View } from 'react-native';

import { getClassCommunityArticleList } from '@/api/community';
import { CommonCodeGroups } from '@/base/constants';
import useCommonCode from '@/components/loading/useCommonCode';
import { Images } from '@/components/look/images';
import AppTheme, { colors } from '@/components/look/theme';
import { Text } from '@/components/text/Text';
import { useNavigation, useParams } from '@/navigation/navigation';

import { ArticleList } from './ArticleList';
import { boardOf, CommunityType } from './boards';

const PAGE_SIZE = 15;

/** The board of one class. */
export default function ClassCommunity() {
  const navigation = useNavigation();
  const { classNo = 1, schdulNo = '1', bcncNm = '' } = useParams<'ClassCommunity'>();
  const kinds = useCommonCode(CommonCodeGroups.BBS_TY, true);
  const classIds = { classNo, schdulNo };
  return (
    <ArticleList
      board={boardOf(CommunityType.Class)}
      filter={[classNo, schdulNo]}
      load={(pageNum) => getClassCommunityArticleList({ pageNum, pageSize: PAGE_SIZE, classNo, schdulNo })}
      classIds={classIds}
      kinds={kinds}
      header={
        <View style={styles.head}>
          <Image source={Images.ic_community} style={Images.size.ic_community} />
          <Text numberOfLines={1} style={[AppTheme.h2, styles.name]}>
            {bcncNm}
          </Text>
        </View>
      }
      onWrite={() => navigation.navigate('CommunityArticleWrite', { type: CommunityType.Class, ...classIds })}
    />
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    height: 62,
    alignItems: 'center',
    columnGap: 8,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.grayE,
  },
  name: { flexShrink: 1 },
});
