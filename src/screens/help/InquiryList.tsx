import type { UseQueryResult } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import type { InquiryRecord } from '@/api/help';
import type { FileRecord } from '@/api/types';
import { YesNo } from '@/base/utils';
import { PagedList } from '@/components/list/PagedList';
import { useUnpagedList } from '@/components/list/useUnpagedList';
import AppTheme, { colors } from '@/components/look/theme';
import ArticleImages from '@/components/photos/ArticleImages';
import { Text } from '@/components/text/Text';
import { useNavigation } from '@/navigation/navigation';

import { ExpandableRow } from './ExpandableRow';
import { useOpenRows } from './useOpenRows';

type InquiryListProps<Entry> = {
  query: UseQueryResult<Entry[]>;
  /** A question's title, and the line above it if there is one. */
  titleOf: (inquiry: Entry) => { above?: string; title: string };
};

/** The member's questions; each opens with its answer. */
export function InquiryList<Entry extends InquiryRecord>({ query, titleOf }: InquiryListProps<Entry>) {
  const list = useUnpagedList(query, ({ qnaNo }) => qnaNo);
  const { isOpen, toggle } = useOpenRows(query.data);
  return (
    <PagedList
      list={list}
      empty="문의하신 내역이 없습니다."
      topButton={false}
      renderItem={(inquiry) => (
        <ExpandableRow
          isOpen={isOpen(inquiry.qnaNo)}
          onPress={() => toggle(inquiry.qnaNo)}
          head={<Head inquiry={inquiry} {...titleOf(inquiry)} />}
        >
          <Body inquiry={inquiry} />
        </ExpandableRow>
      )}
    />
  );
}

function Head({ inquiry, above, title }: { inquiry: InquiryRecord; above?: string; title: string }) {
  const isAnswered = YesNo(inquiry.answerAt);
  return (
    <>
      <View style={styles.line}>
        <Text style={[styles.state, isAnswered && styles.answered]}>{isAnswered ? '답변완료' : '대기중'}</Text>
        <Text style={styles.date}>{inquiry.updtDt}</Text>
      </View>
      {above && <Text style={[AppTheme.h3, AppTheme.bold]}>{above}</Text>}
      <Text style={styles.text}>{title}</Text>
    </>
  );
}

function Body({ inquiry }: { inquiry: InquiryRecord }) {
  const { qnaCn, bbsImsges, bbsCommentImsges, answerAt, answerDt, qnaAnswer } = inquiry;
  const navigation = useNavigation();
  const show = (image: FileRecord, images: FileRecord[], specificCategory?: boolean) =>
    navigation.navigate('CommunityImageDetail', {
      article: { ...inquiry, bbsImsges: images },
      image,
      images,
      specificCategory,
    });
  return (
    <View style={styles.body}>
      <Text style={styles.text}>{qnaCn}</Text>
      <ArticleImages images={bbsImsges} onPressImage={(image, images) => show(image, images)} />
      {YesNo(answerAt) && (
        <View style={styles.answer}>
          <View style={styles.line}>
            <Text style={styles.mark}>답변</Text>
            <Text style={[styles.date, styles.answerDate]}>{answerDt}</Text>
          </View>
          <Text style={styles.text}>{qnaAnswer}</Text>
          <ArticleImages images={bbsCommentImsges} onPressImage={(image, images) => show(image, images, true)} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
  state: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    overflow: 'hidden',
    borderRadius: 4,
    fontSize: 12,
    color: colors.gray8,
    backgroundColor: colors.grayF,
  },
  answered: { color: colors.main, backgroundColor: '#e9eeff' },
  date: { fontSize: 12, color: colors.gray8 },
  text: { fontSize: 14, lineHeight: 22, color: colors.black },
  body: { gap: 16, paddingHorizontal: 20, paddingBottom: 20 },
  answer: { gap: 8, padding: 16, borderRadius: 8, backgroundColor: colors.grayF },
  mark: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    overflow: 'hidden',
    borderRadius: 10,
    fontSize: 12,
    color: colors.white,
    backgroundColor: colors.main,
  },
  answerDate: { marginLeft: 'auto' },
});
