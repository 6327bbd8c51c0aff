import type { TeacherClassRecord } from '@/api/classes';

const day = (date: string) => date.changeFormat('yyyyMMdd', 'yyyy.MM.dd');

/** The days of a class: a period or a single one. */
export function scheduleOf({ classDe, classBeginDe, classEndDe }: TeacherClassRecord['instrctrTime']) {
  if (!classBeginDe && !classEndDe) return classDe ? day(classDe) : '';
  return [classBeginDe, classEndDe].map((date) => (date ? day(date) : '')).join(' ~ ');
}

export const hoursOf = ({ classDay, beginTime, endTime, classTmeNm }: TeacherClassRecord['instrctrTime']) =>
  `${classDay}요일, ${beginTime} ~ ${endTime} (${classTmeNm})`;
