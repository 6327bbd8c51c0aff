import { birthDateOf, changeForm, daysOf, faultOf, formOf, type ChildForm } from './childForm';

test.each([
  [{}, 31],
  [{ month: 2 }, 28],
  [{ year: 2024, month: 2 }, 29],
  [{ year: 2023, month: 2 }, 28],
  [{ year: 2023, month: 4 }, 30],
])('the days of %j', (held, count) => expect(daysOf(held)).toHaveLength(count));

test('a day that the new month lacks is cleared, any other stays', () => {
  const form: ChildForm = { chldrnNo: 0, name: '', year: 2024, month: 2, day: 29 };
  expect(changeForm(form, { year: 2023 }).day).toBeUndefined();
  expect(changeForm(form, { month: 3 }).day).toBe(29);
});

const child = { chldrnNo: 7, name: '봄', year: 2020, month: 3, day: 5, sex: 'F' } as const;
const required = { essntlAt: 'Y', checked: false } as const;
test.each([
  ['필수 약관에 동의해주세요.', { name: '' }, [required], true],
  ['자녀정보를 수정할 수 없습니다. \n 관리자에게 문의해주세요.', { chldrnNo: 0, name: '' }, [], false],
  ['이름을 입력해주세요.', { name: '', day: undefined }, [], true],
  ['생년월일을 입력해주세요.', { day: undefined, sex: undefined }, [], true],
  ['성별을 선택해주세요.', { sex: undefined }, [{ ...required, checked: true }], true],
  [undefined, { chldrnNo: 0 }, [{ essntlAt: 'YES' as never, checked: false }], true],
])('says "%s" first', (fault, values, terms, isNew) =>
  expect(faultOf({ ...child, ...values }, terms, isNew)).toBe(fault),
);

test('a stored child fills the form, and its birth date is written in eight digits', () => {
  const stored = { chldrnNo: 7, chldrnNm: '봄', brthdy1: '2019', brthdy2: '07', brthdy3: '31', sexdstn: 'M' };
  const form = formOf(stored as never);
  expect(form).toMatchObject({ year: 2019, month: 7, day: 31, name: '봄' });
  expect(birthDateOf(form)).toBe('20190731');
});
