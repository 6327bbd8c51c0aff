import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import { getOneOnOneQuestionList, QuestionQueryKey } from '@/api/help';
import { colors } from '@/components/look/theme';
import { useNavigation } from '@/navigation/navigation';

import { InquiryList } from './InquiryList';
import { OutlinedLink } from './OutlinedLink';

/** The member's questions to the customer centre, with the answers. */
export default function OneOnOneQuestionHistory() {
  const navigation = useNavigation();
  const query = useQuery({
    queryKey: [QuestionQueryKey.customer],
    queryFn: getOneOnOneQuestionList,
  });
  return (
    <View style={styles.page}>
      <View style={styles.top}>
        <OutlinedLink label="1:1문의하기" onPress={() => navigation.navigate('CustomerService', { activeTab: 1 })} />
      </View>
      <InquiryList
        query={query}
        titleOf={({ qnaTyNm, qnaSj }) => ({ title: (qnaTyNm ? `[${qnaTyNm}] ` : '') + qnaSj })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  top: { paddingHorizontal: 20, paddingVertical: 14, borderBottomWidth: 1, borderBottomColor: colors.grayE },
});
