import type { ChildRecord, InstructorRecord } from '@/api/types';

import type { ChildRow } from '../classes';
import { find, get, readDay } from '../helpers';
import type { PickRow } from '../home';
import type { MemberRow } from '../members';
import type { TeacherRow } from '../places';
import { db } from '../tables';

import { isCurrent } from './lessons';

/** The name of a code, '' when its group doesn't have it. */
export const codeName = (group: string, codeId: string | undefined) =>
  db.codes.find((code) => code.upperCodeId === group && code.codeId === codeId)?.codeNm ?? '';

/** Whether the asking member has the pick; a guest has none. */
export const isPicked = (member: MemberRow | undefined, pickTy: PickRow['pickTy'], id: number) =>
  db.picks.some((pick) => pick.mberNo === member?.mberNo && pick.pickTy === pickTy && pick.pickId === String(id));

export const pickCount = (pickTy: PickRow['pickTy'], id: number) =>
  db.picks.filter((pick) => pick.pickTy === pickTy && pick.pickId === String(id)).length;

/** A teacher as every list hands it out. */
export function teacherRecord({
  bcncNos,
  pickBase,
  ...teacher
}: TeacherRow): Omit<TeacherRow, 'bcncNos' | 'pickBase'> & InstructorRecord {
  return { ...teacher, pickCnt: pickBase + pickCount('T', teacher.instrctrNo) };
}

/** "5세" */
export function age(brthdy: string) {
  const [born, today] = [readDay(brthdy), new Date()];
  const hadBirthday =
    today.getMonth() > born.getMonth() || (today.getMonth() === born.getMonth() && today.getDate() >= born.getDate());
  return `${Math.max(0, today.getFullYear() - born.getFullYear() - (hadBirthday ? 0 : 1))}세`;
}

export const childrenOfMember = ({ mberNo }: MemberRow) =>
  db.children.filter((child) => child.mberNo === mberNo && child.useAt === 'Y');

/** A child that must be the member's own; refuses the call otherwise. */
export const ownChild = (member: MemberRow, chldrnNo: unknown) =>
  get(childrenOfMember(member), 'chldrnNo', chldrnNo, '존재하지 않는 자녀입니다.');

/** A child with everything that follows from its row and its classes. */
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

/** A child inside a class, a cart line or a fee. */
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
