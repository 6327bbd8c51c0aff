/*
 * Offers the ways to sign up: the service's own button, then one button for each entry of `ways`
 * below a line.
 */
import { Page } from '../kit/Page';
import { Pic, HorizontalLine, Tap, Words } from '../kit/basics';
import { FullButton } from '../kit/buttons';
import { brands } from '../kit/joining';

/**
 * Each entry holds a key of `brands`, the label and the text look. `brands` supplies the
 * background first and the picture second, so a new entry needs its brand there too; `as const`
 * keeps the keys literal for that lookup.
 */
const ways = [
  ['kakao', '카카오로 시작하기', 'textBlack'],
  ['naver', '네이버로 시작하기', 'textWhite'],
  ['apple', 'Apple로 로그인', 'textWhite'],
] as const;

export default function JoinMember01() {
  return (
    <Page padded>
      <Words look="tit">회원가입</Words>
      <FullButton kind="main" label="옐루옐루 회원가입" />
      <HorizontalLine style={{ marginVertical: 30 }} />
      {ways.map(([kind, label, look]) => (
        <Tap key={kind} row look="btnFull" style={{ gap: 10, marginBottom: 10, backgroundColor: brands[kind][0] }}>
          <Pic name={brands[kind][1]} />
          <Words look={['btnFullText', look]}>{label}</Words>
        </Tap>
      ))}
    </Page>
  );
}
