import type { CommunityInstructorRecord } from '@/api/community';
import '@/base/extensions';

// A fee moves to a slot of another class. The parent chooses its weekday, then its time, then its teacher.

type Teacher = Pick<CommunityInstructorRecord, 'instrctrTimeList'>;
type Slot = NonNullable<Teacher['instrctrTimeList']>[number];

/** "월" for "월요일"; weekdays of slots may have blanks around them. */
const shortDay = (day: string) => day.trim().slice(0, 1);
const isOn = (day: string) => (slot: Slot) => shortDay(slot.classDay ?? '') === shortDay(day);

const slotsOf = (teachers: readonly Teacher[]) => teachers.flatMap((teacher) => teacher.instrctrTimeList ?? []);

/** The weekdays on which there are lessons, from Sunday on. */
export const daysOf = (teachers: readonly Teacher[]) =>
  Date.WeekName.filter((day) => slotsOf(teachers).some(isOn(day)));

/** The times at which lessons begin on that day, without duplicates. */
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

/** The teachers who have a lesson on that day at that time. */
export const teachersAt = <Entry extends Teacher>(teachers: readonly Entry[], day: string, time: string) =>
  teachers.filter((teacher) => slotAt(teacher, day, time));
