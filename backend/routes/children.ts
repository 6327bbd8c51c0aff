import { storeUploads, remainingFiles, setConsent, countMissionStep } from '../data/changes';
import { childRecord, childrenOfMember, ownChild } from '../data/computed/people';
import { birthDate, get, remove } from '../data/helpers';
import type { MemberRow } from '../data/members';
import { db, nextNo } from '../data/tables';
import { refuse } from '../errors';
import type { Input } from '../input';

import type { Routes } from './route';

const childTerms = () => db.terms.filter((term) => term.kind === 'child');

/** Reads and checks the whole form of a child before anything is changed. */
function readChild(input: Input) {
  const chldrnNm = input.need('chldrnNm', '이름을 입력해주세요.').trim();
  const brthdy = birthDate(input, '생년월일을 입력해주세요.');
  const sexdstn = input.text('sexdstn');
  if (sexdstn !== 'M' && sexdstn !== 'F') return refuse(400, '성별을 선택해주세요.');
  const answers = input.records('stplatSvoList').map((answer) => ({
    ...get(childTerms(), 'agreeManageNo', answer.need('agreeManageNo')),
    agreeAt: answer.flag('agreeAt'),
  }));
  if (answers.some(({ essntlAt, agreeAt }) => essntlAt === 'Y' && agreeAt === 'N')) {
    refuse(400, '필수 약관에 동의해주세요.');
  }
  const photos = input.uploads('images');
  if (photos.length > 1) refuse(400, '사진은 한 장만 등록할 수 있습니다.');
  if (photos.some((photo) => !photo.type.startsWith('image/'))) refuse(400, '사진 파일만 등록할 수 있습니다.');
  return { child: { chldrnNm, brthdy, sexdstn } as const, answers, photos };
}

function saveConsents({ mberNo }: MemberRow, chldrnNo: number, { answers }: ReturnType<typeof readChild>) {
  for (const { agreeManageNo, agreeAt } of answers) setConsent(mberNo, agreeManageNo, agreeAt, chldrnNo);
}

export const children = {
  'GET /v1/chldrn/list': ({ member }) => childrenOfMember(member).reverse().map(childRecord),
  'GET /v1/mber/chldrn-stplat-list': ({ member }) =>
    childTerms().map(({ agreeManageNo, agreeSj, agreeDc, essntlAt, sortOrdr }) => {
      const answer = db.consents.findLast(
        (consent) => consent.mberNo === member?.mberNo && consent.agreeManageNo === agreeManageNo,
      );
      return { agreeManageNo, agreeSj, agreeDc, essntlAt, sortOrdr, agreeAt: answer?.agreeAt ?? 'N' };
    }),

  'POST /v1/chldrn/save': ({ input, member }) => {
    const form = readChild(input);
    const child = { chldrnNo: nextNo(), mberNo: member.mberNo, ...form.child, useAt: 'Y' as const };
    db.children.push({ ...child, imageList: storeUploads(form.photos) });
    saveConsents(member, child.chldrnNo, form);
    countMissionStep(member.mberNo, 'MISN06');
    return true;
  },
  'POST /v1/chldrn/modify': ({ input, member }) => {
    const child = ownChild(member, input.need('chldrnNo'));
    const form = readChild(input);
    Object.assign(child, form.child);
    child.imageList = form.photos.length ? storeUploads(form.photos) : remainingFiles(child.imageList, input);
    saveConsents(member, child.chldrnNo, form);
    return true;
  },
  'POST /v1/chldrn/delete': ({ input, member }) => {
    const child = ownChild(member, input.need('chldrnNo'));
    if (!childRecord(child).deleteAt) refuse(400, '수강 중인 수업이 있는 자녀는 삭제할 수 없습니다.');
    child.useAt = 'N';
    remove(db.cart, (line) => line.prductTy === 'C' && line.chldrnNo === child.chldrnNo);
    return true;
  },
} satisfies Partial<Routes>;
