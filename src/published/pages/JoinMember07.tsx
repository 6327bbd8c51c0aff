/*
 * Lists the accounts found for a user as cards to choose from, with the login button and the
 * password link in the page's bottom area. The choice is fixed on "naver", so pressing a card
 * changes nothing.
 */
import { Page } from '../kit/Page';
import { ButtonArea } from '../kit/bars';
import { Box, Words } from '../kit/basics';
import { FullButton, Link } from '../kit/buttons';
import { ProviderLogo } from '../kit/joining';
import { ChoiceCard } from '../kit/marks';

/**
 * "own" has no provider logo and gets words instead. The literal types let the check for "own"
 * narrow the rest to kinds that `ProviderLogo` accepts.
 */
const accounts = ['own', 'naver', 'apple', 'kakao'] as const;

export default function JoinMember07() {
  return (
    <Page
      padded
      bottom={
        <ButtonArea>
          <Link style={{ alignSelf: 'center', marginBottom: 20 }}>비밀번호 찾기</Link>
          <FullButton label="로그인" />
        </ButtonArea>
      }
    >
      <Words look="tit">아이디 찾기</Words>
      {accounts.map((kind) => (
        <ChoiceCard key={kind} chosen={kind === 'naver'} glow={kind === 'naver'}>
          <Box style={{ flex: 1, gap: 4 }}>
            <Words look="h2n">yel***@yelu.test</Words>
            <Words look={['font12', 'textGrayA']}>2022.03.01</Words>
          </Box>
          {kind === 'own' ? <Words>일반회원</Words> : <ProviderLogo kind={kind} size={30} decorative />}
        </ChoiceCard>
      ))}
    </Page>
  );
}
