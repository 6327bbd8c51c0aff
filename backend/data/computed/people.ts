import type { ChildRecord, InstructorRecord } from '@/api/types';

import type { ChildRow } from '../classes';
import { find, get, parseDay } from '../helpers';
import type { PickRow } from '../home';
import type { MemberRow } from '../members';
import type { TeacherRow } from '../places';
import { db } from '../tables';

import { isCurrent } from './classes';

export const codesOf = (group: string) => db.codes.filter((code) => code.upperCodeId === group);

/** The name of a code, '' when its group doesn't have it. */
export const codeName = (group: string, codeId: string | undefined) =>
  find(codesOf(group), 'codeId', codeId)?.codeNm ?? '';

/** Whether the member has put a heart on it; always false for a guest. */
export const isPicked = (member: MemberRow | undefined, pickTy: PickRow['pickTy'], id: number) =>
  db.picks.some((pick) => pick.mberNo === member?.mberNo && pick.pickTy === pickTy && pick.pickId === String(id));

export const pickCount = (pickTy: PickRow['pickTy'], id: number) =>
  db.picks.filter((pick) => pick.pickTy === pickTy && pick.pickId === String(id)).length;

/** A teacher in the form that all responses use. */
export function teacherRecord({
  bcncNos,
  pickBase,
  ...teacher
}: TeacherRow): Omit<TeacherRow, 'bcncNos' | 'pickBase'> & InstructorRecord {
  return { ...teacher, pickCnt: pickBase + pickCount('T', teacher.instrctrNo) };
}

/** For example "5세". */
export function age(brthdy: string) {
  const [born, today] = [parseDay(brthdy), new Date()];
  const hadBirthday =
    today.getMonth() > born.getMonth() || (today.getMonth() === born.getMonth() && today.getDate() >= born.getDate());
  return `${Math.max(0, today.getFullYear() - born.getFullYear() - (hadBirthday ? 0 : 1))}세`;
}

export const childrenOfMember = ({ mberNo }: MemberRow) =>
  db.children.filter((child) => child.mberNo === mberNo && child.useAt === 'Y');

/** Finds a child of the member; refuses the call if it isn't hers. */
export const ownChild = (member: MemberRow, chldrnNo: unknown) =>
  get(childrenOfMember(member), 'chldrnNo', chldrnNo, '존재하지 않는 자녀입니다.');

/** A child with its age and whether it can be deleted. */
export function childRecord({ mberNo, useAt, ...child }: ChildRow): ChildRecord {
  return {
    ...child,
    age: age(child.brthdy),
    sexdstnNm: child.sexdstn === 'M' ? '남아' : '여아',
    brthdy1: child.brthdy.slice(0, 4),
    brthdy2: child.brthdy.slice(4, 6),
    brthdy3: child.brthdy.slice(6, 8),
    /** Only a child without a current class can be deleted. */
    deleteAt: !db.enrolments.some((booked) => booked.chldrnNos.includes(child.chldrnNo) && isCurrent(booked)),
  };
}

/** A child in the record of a class, a cart line or a fee. */
export const childInClass = (child: ChildRow, chldrnRemark: string): ChildRecord => ({
  ...childRecord(child),
  fileUrl: child.imageList[0]?.fileUrl ?? '',
  chldrnRemark,
});

export const childrenOf = (chldrnNos: number[], chldrnRemark = '') =>
  chldrnNos.flatMap((chldrnNo) => {
    const child = find(db.children, 'chldrnNo', chldrnNo);
    return child ? [childInClass(child, chldrnRemark)] : [];
  });
