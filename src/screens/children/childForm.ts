import type { ChildRecord, TermsRecord } from '@/api/types';
import '@/base/extensions';

/** The years to choose from, the latest first. */
export const yearsUntil = (last: number) => Array.create(31, (before) => last - before);
export const months = Array.create(12, (index) => index + 1);
export const sexes = [
  { label: '남자', value: 'M' },
  { label: '여자', value: 'F' },
] as const;

export type ChildForm = {
  chldrnNo: number;
  name: string;
  year?: number;
  month?: number;
  day?: number;
  sex?: ChildRecord['sexdstn'];
};

/** The days of a month; February has 28 until a year is chosen. */
export function daysOf({ year = 2023, month }: Pick<ChildForm, 'year' | 'month'>) {
  const count = month ? new Date(year, month, 0).getDate() : 31;
  return Array.create(count, (index) => index + 1);
}

/** The form with other values; a day that the new month lacks is cleared. */
export function changeForm(form: ChildForm, values: Partial<ChildForm>): ChildForm {
  const changed = { ...form, ...values };
  return changed.day && !daysOf(changed).includes(changed.day) ? { ...changed, day: undefined } : changed;
}

export const formOf = (child: ChildRecord): ChildForm => ({
  chldrnNo: child.chldrnNo,
  name: child.chldrnNm ?? '',
  year: Number(child.brthdy1) || undefined,
  month: Number(child.brthdy2) || undefined,
  day: Number(child.brthdy3) || undefined,
  sex: child.sexdstn,
});

export const birthDateOf = ({ year = 0, month = 0, day = 0 }: ChildForm) => `${year}${month.zf(2)}${day.zf(2)}`;

/** The message about the first thing that keeps the form from being saved, if there is one. */
export function faultOf(
  form: ChildForm,
  terms: (Pick<TermsRecord, 'essntlAt'> & { checked: boolean })[],
  isNew: boolean,
) {
  if (terms.some(({ essntlAt, checked }) => essntlAt === 'Y' && !checked)) return '필수 약관에 동의해주세요.';
  if (!isNew && !form.chldrnNo) return '자녀정보를 수정할 수 없습니다. \n 관리자에게 문의해주세요.';
  if (!form.name) return '이름을 입력해주세요.';
  if (!form.year || !form.month || !form.day) return '생년월일을 입력해주세요.';
  if (!form.sex) return '성별을 선택해주세요.';
  return undefined;
}
