import type { ClassCodeInfo, ClassRegistration, ClassTimeSlot } from '@/api/mypage';
import type { ChildRecord } from '@/api/types';

/** Whether the code stands for one fixed hour of the week, so that the parent can't choose another. */
export const isFixed = ({ codeType }: Partial<ClassCodeInfo>) => codeType === 'OFF';

export const slotsOf = ({ list }: Partial<ClassCodeInfo>): ClassTimeSlot[] => list?.[0]?.instrctrTimeList ?? [];

export const slotLabel = ({ classDay, beginTime, endTime }: ClassTimeSlot) =>
  classDay ? `${classDay}요일 ${beginTime} ~ ${endTime ?? ''}` : '';

/** Makes slots comparable: the service writes blanks around some weekdays and leaves out some end times. */
const slotKey = ({ classDay = '', beginTime = '', endTime = '' }: Partial<ClassTimeSlot>) =>
  [classDay, beginTime, endTime].map((part) => part.trim()).join();

/** The slot at which the class itself takes place, if it is on offer. */
export const ownSlot = (info: ClassCodeInfo) => slotsOf(info).find((slot) => slotKey(slot) === slotKey(info.classInfo));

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
