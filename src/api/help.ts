import type { UploadFile } from '@/base/uploadFile';

import { get, listOf, post, upload } from './call';
import { invalidateAfter } from './queries';
import type { FileRecord, Flag } from './types';

/** Query names for the member's questions to customer service and to teachers. */
export const QuestionQueryKey = { customer: 'UserQuestion', teacher: 'TeacherQuestion' } as const;

/** `faqCtgry` is a code of `HELP_FAQ_CTGRY`. */
export type FaqRecord = { faqNo: number; faqCtgry: string; qestn: string; answer: string };

/** A question and its answer. Screens show both times exactly as the service sends them. */
export type InquiryRecord = {
  qnaNo: number;
  qnaTyNm?: string;
  qnaSj: string;
  qnaCn: string;
  bbsImsges?: FileRecord[];
  updtDt: string;
  answerAt: Flag;
  answerDt: string;
  qnaAnswer: string;
  /** The answer's pictures. */
  bbsCommentImsges?: FileRecord[];
};

export type TeacherInquiryRecord = InquiryRecord & { instrctrNm: string; instrctrNcnm: string };

type Inquiry = {
  /** A code of `HELP_QNA_CTGRY`; empty for a question to a teacher. */
  ctgryCode: string;
  instrctrNo?: string;
  qnaCn: string;
  /** A value of `QuestionType`. */
  qnaSe: string;
  qnaSj: string;
  files?: UploadFile[];
};

/** Empty texts don't filter. */
export const getFaqList = ({ ctgryCode, srchwrd }: { ctgryCode: string; srchwrd: string }) =>
  post('/v1/help/faq', undefined, { ctgryCode, srchwrd }).then(listOf<FaqRecord>);

export const getOneOnOneQuestionList = () => get('/v1/help/qna-list').then(listOf<InquiryRecord>);

export const saveOneOnOneQuestion = ({ ctgryCode, files, instrctrNo, qnaCn, qnaSe, qnaSj }: Inquiry) =>
  invalidateAfter(
    upload('/v1/help/qna-save', { ctgryCode, instrctrNo: instrctrNo || undefined, qnaCn, qnaSe, qnaSj, files }),
    'questions',
  );

type ChangedInquiry = Pick<Inquiry, 'ctgryCode' | 'qnaCn' | 'qnaSj' | 'files'> & {
  qnaNo: number;
  instrctrId?: string;
  /** Numbers of the stored pictures to delete, joined by commas. */
  delFileNoList: string;
};
/** @public */
export const modifyOneOnOneQuestion = (inquiry: ChangedInquiry) => {
  const { ctgryCode, instrctrId, qnaCn, qnaSj, qnaNo, files, delFileNoList } = inquiry;
  return invalidateAfter(
    upload('/v1/help/qna-modify', {
      ctgryCode,
      instrctrId: instrctrId || undefined,
      qnaCn,
      qnaSj,
      qnaNo,
      files,
      delFileNoList,
    }),
    'questions',
  );
};

export const getTeacherQuestionList = () => get('/v1/help/qna-instrctr').then(listOf<TeacherInquiryRecord>);
