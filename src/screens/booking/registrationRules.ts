import type { ClassCodeInfo, ClassRegistration, ClassTimeSlot } from '@/api/mypage';
import type { ChildRecord } from '@/api/types';

/** Such a code stands for one hour of the week, which can't be chosen. */
export const isFixed = ({ codeType }: Partial<ClassCodeInfo>) => codeType === 'OFF';

export const slotsOf = ({ list }: Partial<ClassCodeInfo>): ClassTimeSlot[] => list?.[0]?.instrctrTimeList ?? [];

export const slotLabel = ({ classDay, beginTime, endTime }: ClassTimeSlot) =>
  classDay ? `${classDay}요일 ${beginTime} ~ ${endTime ?? ''}` : '';

/** The service writes blanks around some weekdays, and leaves out some ends. */
const hourOf = ({ classDay = '', beginTime = '', endTime = '' }: Partial<ClassTimeSlot>) =>
  [classDay, beginTime, endTime].map((part) => part.trim()).join();

/** The hour of the class itself, when it is offered. */
export const ownSlot = (info: ClassCodeInfo) => slotsOf(info).find((slot) => hourOf(slot) === hourOf(info.classInfo));

export function registrationOf(info: ClassCodeInfo, slot: ClassTimeSlot, child: ChildRecord): ClassRegistration {
  const { classNo, codeType = '', lrnMberNo = '', classInfo } = info;
  return {
    classNo,
    bcncNo: classInfo.bcncNo,
    beginTime: slot.beginTime,
    chldrnNo: child.chldrnNo,
    classDay: classInfo.classDay.trim(),
    codeType,
    lrnMberNo: isFixed(info) ? lrnMberNo : '',
    instrctrNo: classInfo.instrctrNo,
    schdulNo: slot.schdulNo,
  };
}
