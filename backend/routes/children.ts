import { consentsOf, countMissionStep, remainingFiles, saveConsents, storeUploads } from '../data/changes';
import { childRecord, childrenOfMember, ownChild } from '../data/computed/people';
import { birthDate, remove } from '../data/helpers';
import { db, nextNo } from '../data/tables';
import { refuse } from '../errors';
import { photosOf, type Input } from '../input';

import type { Routes } from './route';

const childTerms = () => db.terms.filter((term) => term.kind === 'child');

/** Reads and checks the whole form of a child before anything is changed. */
function readChild(input: Input) {
  const chldrnNm = input.need('chldrnNm', '이름을 입력해주세요.').trim();
  const brthdy = birthDate(input, '생년월일을 입력해주세요.');
  const sexdstn = input.text('sexdstn');
  if (sexdstn !== 'M' && sexdstn !== 'F') return refuse(400, '성별을 선택해주세요.');
  const answers = consentsOf(input, childTerms());
  if (answers.some(({ essntlAt, agreeAt }) => essntlAt === 'Y' && agreeAt === 'N')) {
    refuse(400, '필수 약관에 동의해주세요.');
  }
  return { child: { chldrnNm, brthdy, sexdstn } as const, answers, photos: photosOf(input, 'images', 1) };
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
    saveConsents(member, form.answers, child.chldrnNo);
    countMissionStep(member.mberNo, 'MISN06');
    return true;
  },
  'POST /v1/chldrn/modify': ({ input, member }) => {
    const child = ownChild(member, input.need('chldrnNo'));
    const form = readChild(input);
    Object.assign(child, form.child);
    child.imageList = form.photos.length ? storeUploads(form.photos) : remainingFiles(child.imageList, input);
    saveConsents(member, form.answers, child.chldrnNo);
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
