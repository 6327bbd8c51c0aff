type Rule = {
  /** A pattern that a value has to match, or a function that returns true when the message applies. */
  rule: RegExp | ((value: string, other: string) => boolean);
  message: string;
  /** False for a message that confirms a valid value. */
  isError: boolean;
};

const error = (rule: Rule['rule'], message: string): Rule => ({ rule, message, isError: true });
const success = (rule: Rule['rule'], message: string): Rule => ({ rule, message, isError: false });

const isEmpty = (value: string) => value === '';
const isNoNumber = (value: string) => Number.isNaN(Number(value));
const lengthOf = (value: string) => value.replace(/\s/g, '').length;

const kindsOfCharacters = [/[0-9]/, /[A-Za-z]/, /[!-/:-@[-`{-~]/];
const occursFourTimes = (value: string) => [...value].some((character) => value.split(character).length > 4);

const wrongId = '특수문자는 이메일 표기를 위한 @를 제외하고 ( _ / - / .)만 사용 가능합니다.';
const simplePassword =
  '비밀번호는 8~32자 영문, 숫자,특수문자 중 2가지 이상 조합해야 합니다. 비밀번호를 다시 입력해주세요.';
const otherPassword = '비밀번호와 일치하지 않습니다.\u00a0다시 입력해 주세요.';
const wrongPhone = '휴대폰 번호를 바르게 입력해주세요.';
const wrongCode = '인증번호를 바르게 입력해주세요.';

/** The rules for each field of the account forms, in the order in which they are checked. */
export const rules = {
  id: [
    error(isEmpty, '아이디를 입력해 주세요.'),
    error(/^[\w@.-]*$/, wrongId),
    error(/^[\w.-]+@[\w.-]+\.[\w.-]+$/, '올바른 이메일 형식이 아닙니다.'),
  ],
  /** `other` is the id. */
  password: [
    error(isEmpty, '비밀번호를 입력해 주세요.'),
    error((value, id) => value === id, '비밀번호가 아이디와 동일합니다. 비밀번호를 다시 설정해 주세요.'),
    error(/^[^]{8,32}$/, '최소 8자 최대 32자까지 허용.'),
    error((value) => kindsOfCharacters.filter((kind) => kind.test(value)).length < 2, simplePassword),
    error(/^[!-~×÷₩]*$/, simplePassword),
    error(occursFourTimes, '연속되거나 동일한 문자열이 4개 이상 포함 될 수 없습니다. 다시 입력해주세요.'),
    success(() => true, '사용 가능한 비밀번호입니다.'),
  ],
  /** `other` is the password. */
  checkPassword: [
    error((value, password) => isEmpty(value) || value !== password, otherPassword),
    success(() => true, '비밀번호가 일치합니다.'),
  ],
  phoneNumber: [
    error(isEmpty, '휴대폰 번호를 입력해 주세요.'),
    error(isNoNumber, wrongPhone),
    error((value) => lengthOf(value) < 11, wrongPhone),
  ],
  certifiedNumber: [
    error(isEmpty, '인증번호를 입력해 주세요.'),
    error(isNoNumber, wrongCode),
    error((value) => lengthOf(value) !== 6, wrongCode),
  ],
  /** The forms have their own messages for it. */
  nickName: [error(/^[ㄱ-ㅎ가-힣A-Za-z0-9]+$/, '')],
} satisfies Record<string, Rule[]>;

/** Finds the first rule of a list whose message applies to a value. */
export function validation(value = '', list: Rule[] = [], other = ''): Rule | undefined {
  const found = list.find(({ rule }) => (rule instanceof RegExp ? !rule.test(value) : rule(value, other)));
  return found && { ...found };
}
