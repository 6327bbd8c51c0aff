import { useQuery } from '@tanstack/react-query';

import { getTeacherQuestionList, QuestionQueryKey } from '@/api/help';

import { InquiryList } from './InquiryList';
import { teacherLabel } from './teacherLabel';

/** The member's questions to teachers, with the answers. */
export function QuestionHistory() {
  const query = useQuery({
    queryKey: [QuestionQueryKey.teacher],
    queryFn: getTeacherQuestionList,
  });
  return <InquiryList query={query} titleOf={(inquiry) => ({ above: teacherLabel(inquiry), title: inquiry.qnaSj })} />;
}
