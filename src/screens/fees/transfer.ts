import type { CommunityInstructorRecord } from '@/api/community';
import '@/base/extensions';

// A fee moves to a slot of another class: found by weekday, then by time, then by teacher.

type Teacher = Pick<CommunityInstructorRecord, 'instrctrTimeList'>;
type Slot = NonNullable<Teacher['instrctrTimeList']>[number];

/** "월" for "월요일"; weekdays of slots may have blanks around them. */
const codeOf = (day: string) => day.trim().slice(0, 1);
const isOn = (day: string) => (slot: Slot) => codeOf(slot.classDay ?? '') === codeOf(day);

const slotsOf = (teachers: readonly Teacher[]) => teachers.flatMap((teacher) => teacher.instrctrTimeList ?? []);

/** The weekdays on which somebody teaches, from Sunday on. */
export const daysOf = (teachers: readonly Teacher[]) =>
  Date.WeekName.filter((day) => slotsOf(teachers).some(isOn(day)));

/** When lessons begin on that day, each time once. */
export const timesOf = (teachers: readonly Teacher[], day: string) =>
  [
    ...new Set(
      slotsOf(teachers)
        .filter(isOn(day))
        .map((slot) => slot.beginTime),
    ),
  ]
    .filter(Boolean)
    .sort();

export const slotAt = (teacher: Teacher, day: string, time: string) =>
  (teacher.instrctrTimeList ?? []).filter(isOn(day)).find((slot) => slot.beginTime === time);

/** Who teaches then. */
export const teachersAt = <Entry extends Teacher>(teachers: readonly Entry[], day: string, time: string) =>
  teachers.filter((teacher) => slotAt(teacher, day, time));
