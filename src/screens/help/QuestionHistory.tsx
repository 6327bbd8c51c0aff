import { useQuery } from '@tanstack/react-query';

import { getTeacherQuestionList, QuestionQueryKey } from '@/api/help';
import { useAppSelector } from '@/store/hooks';

import { InquiryList } from './InquiryList';
import { teacherLabel } from './teacherLabel';

/** What the member has asked teachers. */
export function QuestionHistory() {
  const isLogin = useAppSelector((state) => state.user.isLogin);
  const query = useQuery({
    queryKey: [QuestionQueryKey.teacher],
    queryFn: async () => (await getTeacherQuestionList()) ?? [],
    enabled: isLogin,
  });
  return <InquiryList query={query} titleOf={(inquiry) => ({ above: teacherLabel(inquiry), title: inquiry.qnaSj })} />;
}
