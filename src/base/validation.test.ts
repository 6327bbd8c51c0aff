import { rules, validation } from './validation';

const id = 'parent@yelu.test';
const weak = '비밀번호는 8~32자 영문, 숫자,특수문자 중 2가지 이상 조합해야 합니다. 비밀번호를 다시 입력해주세요.';
const repeated = '연속되거나 동일한 문자열이 4개 이상 포함 될 수 없습니다. 다시 입력해주세요.';
const good = '사용 가능한 비밀번호입니다.';
const badId = '특수문자는 이메일 표기를 위한 @를 제외하고 ( _ / - / .)만 사용 가능합니다.';
const badPhone = '휴대폰 번호를 바르게 입력해주세요.';
const badCode = '인증번호를 바르게 입력해주세요.';

test.each<[keyof typeof rules, string, string | undefined, string?]>([
  ['id', id, undefined],
  ['id', 'a@b.co.kr', undefined],
  ['id', '', '아이디를 입력해 주세요.'],
  ['id', 'parent @yelu.test', badId],
  ['id', '부모@yelu.test', badId],
  ['id', 'parent@yelu', '올바른 이메일 형식이 아닙니다.'],
  ['id', 'a@b@c.kr', '올바른 이메일 형식이 아닙니다.'],
  ['password', id, '비밀번호가 아이디와 동일합니다. 비밀번호를 다시 설정해 주세요.', id],
  ['password', 'abc', '비밀번호가 아이디와 동일합니다. 비밀번호를 다시 설정해 주세요.', 'abc'],
  ['password', 'abcd123', '최소 8자 최대 32자까지 허용.'],
  ['password', 'abcdefgh1!'.repeat(3) + 'xyz', '최소 8자 최대 32자까지 허용.'],
  ['password', 'abcdefgh', weak],
  ['password', 'abcdefg×÷₩', weak],
  ['password', 'abcd 1234', weak],
  ['password', 'abcd1234가', weak],
  ['password', 'aaaabcd1', repeated],
  ['password', 'a1b1c1d1', repeated],
  ['password', '!a!b!c!d', repeated],
  ['password', 'aAaA1234', good],
  ['password', 'abcd1234', good],
  ['password', 'abcd₩_12', good],
  ['checkPassword', '', '비밀번호와 일치하지 않습니다.\u00a0다시 입력해 주세요.'],
  ['checkPassword', 'Abcd1234', '비밀번호와 일치하지 않습니다.\u00a0다시 입력해 주세요.', 'abcd1234'],
  ['checkPassword', 'abcd1234', '비밀번호가 일치합니다.', 'abcd1234'],
  ['phoneNumber', '', '휴대폰 번호를 입력해 주세요.'],
  ['phoneNumber', '0101234567', badPhone],
  ['phoneNumber', '010-1234-5678', badPhone],
  ['phoneNumber', '01012345678', undefined],
  ['certifiedNumber', '', '인증번호를 입력해 주세요.'],
  ['certifiedNumber', '12345', badCode],
  ['certifiedNumber', '12a456', badCode],
  ['certifiedNumber', '123456', undefined],
  ['nickName', '옐루맘ㅋ2', undefined],
  ['nickName', 'ㅏㅏ', ''],
  ['nickName', '옐루 맘', ''],
  ['nickName', '', ''],
])('%s "%s": %s', (list, value, message, other = '') => {
  expect(validation(value, rules[list], other)?.message).toBe(message);
});

test('a change of the returned rule leaves the shared list as it is', () => {
  const entry = validation('', rules.id)!;
  entry.message = '';
  expect(validation('', rules.id)).toMatchObject({ message: '아이디를 입력해 주세요.', isError: true });
  expect(validation('', undefined)).toBeUndefined();
});
