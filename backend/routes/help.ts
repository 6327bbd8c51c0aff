/*
 * Answers the calls for questions, inquiries, the member's teachers, policy texts and partnership
 * proposals. Saving and changing an inquiry share `readInquiry`, which checks the fields and
 * collects the pictures; the callers store files and write to the tables after it has returned. A
 * refusal ends the call at once, so a failed check leaves the tables as they were. Lists go the
 * other way: rows are filtered by their owner or kind, put in order, then mapped to the fields
 * that the screens get.
 */
import { storeUploads, remainingFiles } from '../data/changes';
import type { InquiryRow } from '../data/community';
import { enrolmentsOf, relatedRecords, teachersOf } from '../data/computed/enrolments';
import { isCancelled } from '../data/computed/classes';
import { codeName, codesOf } from '../data/computed/people';
import { descending, get, hasWords, now, page, sameId } from '../data/helpers';
import type { MemberRow, TermsKind } from '../data/members';
import { db, nextNo } from '../data/tables';
import { refuse } from '../errors';
import { filesOf, photosOf, type Input } from '../input';

import type { Routes } from './route';

/** Accepts blanks, which `need` refuses: the forms send them, and show no message if they are refused. */
const needNonEmpty = (input: Input, name: string, message: string) => input.text(name) || refuse(400, message);

/**
 * Leaves out the owner, the kind and the raw numbers, and gives the name of the type in place of
 * its code. Callers that need the teacher have to read `instrctrNo` from the row itself.
 */
const inquiryRecord = ({ mberNo, qnaSe, ctgryCode, instrctrNo, ...inquiry }: InquiryRow) => ({
  ...inquiry,
  qnaTyNm: codeName('HELP_QNA_CTGRY', ctgryCode),
});

/**
 * `filter` makes a new array, so sorting it does not reorder the table.
 */
const inquiriesOf = (member: MemberRow, qnaSe: InquiryRow['qnaSe']) =>
  db.inquiries
    .filter((inquiry) => inquiry.mberNo === member.mberNo && inquiry.qnaSe === qnaSe)
    .sort(descending((inquiry) => inquiry.qnaNo));

/** Reads an inquiry to the customer centre, which has a type, or to a teacher. */
function readInquiry(input: Input, qnaSe: InquiryRow['qnaSe'], teacherNo: string, kept = 0) {
  // A teacher inquiry gets a blank type, and its number comes from the teacher found, not from the
  // request. The other kind has no `instrctrNo` key at all, so assigning the result to a stored
  // row leaves that field alone.
  const whom =
    qnaSe === 'T'
      ? { ctgryCode: '', instrctrNo: get(db.teachers, 'instrctrNo', teacherNo, '선생님을 선택해주세요.').instrctrNo }
      : {
          ctgryCode: get(codesOf('HELP_QNA_CTGRY'), 'codeId', input.text('ctgryCode'), '문의 유형을 선택해주세요.')
            .codeId,
        };
  // Checked after the teacher or type, so with several blanks the member first reads the message
  // about that choice, then the one about the title.
  const texts = {
    qnaSj: needNonEmpty(input, 'qnaSj', '제목을 입력해주세요.'),
    qnaCn: needNonEmpty(input, 'qnaCn', '내용을 입력해주세요.'),
  };
  // Pictures that stay on a changed inquiry use up part of the limit: with 3 kept, a teacher
  // inquiry takes 10 - 3 = 7 more and the other kind 5 - 3 = 2. A new inquiry keeps none and has
  // the full limit.
  const pictures = qnaSe === 'T' ? photosOf(input, 'files', 10 - kept) : photosOf(input, 'files', 5 - kept, 10);
  return { inquiry: { ...whom, ...texts }, pictures };
}

/** Every version of a document, the newest first. */
const versions = (kind: TermsKind) =>
  db.terms
    .filter((term) => term.kind === kind)
    .sort(descending((term) => term.registDt))
    .map(({ agreeSj, agreeDc, registDt }) => ({ agreeSj, agreeDc, registDt }));

/** Questions and inquiries, policies, and partnership proposals. */
export const help = {
  'POST /v1/help/faq': ({ input }) =>
    db.faqs.filter(
      ({ faqCtgry, qestn, answer }) =>
        (!input.text('ctgryCode') || faqCtgry === input.text('ctgryCode')) &&
        hasWords(input.text('srchwrd'), qestn, answer),
    ),

  'GET /v1/help/qna-list': ({ member }) => inquiriesOf(member, 'U').map(inquiryRecord),
  'GET /v1/help/qna-instrctr': ({ member }) =>
    inquiriesOf(member, 'T').map((inquiry) => {
      // The inquiry stores just the number, so the names are those the teacher has at the time of
      // the request.
      const { instrctrNm, instrctrNcnm } = get(db.teachers, 'instrctrNo', inquiry.instrctrNo);
      return { ...inquiryRecord(inquiry), instrctrNm, instrctrNcnm };
    }),
  'POST /v1/help/qna-save': ({ input, member }) => {
    const qnaSe = input.text('qnaSe');
    // Besides refusing other values, this narrows the text to the two kinds that `readInquiry` and
    // the new row accept.
    if (qnaSe !== 'U' && qnaSe !== 'T') return refuse();
    // Has to come before the push: it may refuse, and no upload may be stored for an inquiry that
    // is not saved.
    const { inquiry, pictures } = readInquiry(input, qnaSe, input.text('instrctrNo'));
    db.inquiries.push({
      qnaNo: nextNo(),
      mberNo: member.mberNo,
      qnaSe,
      ...inquiry,
      bbsImsges: storeUploads(pictures),
      updtDt: now('yyyy.MM.dd'),
      answerAt: 'N',
      answerDt: '',
      qnaAnswer: '',
      bbsCommentImsges: [],
    });
    return true;
  },
  'POST /v1/help/qna-modify': ({ input, member }) => {
    // Searching the member's own rows means that the number of someone else's inquiry gets the
    // same message as one that does not exist.
    const own = db.inquiries.filter((inquiry) => inquiry.mberNo === member.mberNo);
    const known = get(own, 'qnaNo', input.need('qnaNo'), '존재하지 않는 문의입니다.');
    const kept = remainingFiles(known.bbsImsges, input);
    // This call names the teacher `instrctrId`, unlike `qna-save`. A blank keeps the stored
    // teacher. For kind U, `readInquiry` does not look at the value.
    const teacherNo = input.text('instrctrId') || String(known.instrctrNo);
    // The kind comes from the stored row, so a change can not turn a teacher inquiry into the
    // other kind.
    const { inquiry, pictures } = readInquiry(input, known.qnaSe, teacherNo, kept.length);
    // Changes the row in place and relies on `get` handing back the row itself. The kept pictures
    // come before the new ones.
    Object.assign(known, inquiry, { bbsImsges: [...kept, ...storeUploads(pictures)] });
    return true;
  },
  'GET /v1/my/my-teacher-list': ({ input, member }) => {
    const wanted = input.text('instrctrNo');
    const booked = enrolmentsOf(member).filter((enrolment) => !isCancelled(enrolment));
    // Two children in the same class have the same teachers, so the class counts once.
    const classes = booked.filter(({ classNo }, i) => booked.findIndex((one) => one.classNo === classNo) === i);
    // One entry for each pair of class and teacher: a class with two teachers gives two entries,
    // and one without teachers gives none. A blank `wanted` lets every teacher through.
    const entries = classes.flatMap((enrolment) =>
      teachersOf(enrolment)
        .filter(({ instrctrNo }) => !wanted || sameId(instrctrNo, wanted))
        .map((teacher) => ({ enrolment, teacher })),
    );
    return page(input, entries, ({ enrolment, teacher }) => {
      // A class may have no place or end time; the screen then gets blanks instead of missing
      // fields.
      const { classRow, schedule, place } = relatedRecords(enrolment);
      return {
        instrctrNo: teacher.instrctrNo,
        instrctrNm: teacher.instrctrNm,
        instrctrNcnm: teacher.instrctrNcnm,
        classNo: classRow.classNo,
        classBeginDe: schedule.classBeginDe,
        beginTime: schedule.beginTime,
        endTime: schedule.endTime ?? '',
        bcncNm: place?.bcncNm ?? '',
        imageList: teacher.instrctrImage,
      };
    });
  },

  'GET /v1/common/policy-list': () => versions('policy'),
  'GET /v1/common/terms-list': () => versions('service'),
  'POST /v1/etc/coprtn-save': ({ input }) => {
    // The fields are read in this order, so the first blank one decides the message.
    const proposal = {
      qestnSj: needNonEmpty(input, 'qestnSj', '제목을 입력해주세요.'),
      psitn: needNonEmpty(input, 'psitn', '회사, 단체명을 입력해주세요.'),
      registNm: needNonEmpty(input, 'registNm', '담당자명을 입력해주세요.'),
      moblphonNo: needNonEmpty(input, 'moblphonNo', '담당자 연락처를 입력해주세요.'),
      email: needNonEmpty(input, 'email', '담당자 이메일을 입력해주세요.'),
      qestnCn: needNonEmpty(input, 'qestnCn', '내용을 입력해주세요.'),
    };
    // The files are read and stored while the argument is built, so if `filesOf` refuses them, no
    // proposal is added.
    db.proposals.push({ ...proposal, files: storeUploads(filesOf(input, 'files', 5, 10)) });
    return true;
  },
} satisfies Partial<Routes>;
