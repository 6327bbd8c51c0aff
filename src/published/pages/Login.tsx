/*
 * Draws the login form, the links to sign-up and account recovery, the three provider logos and a
 * banner. The fields are not tied to any state and the buttons have no handlers.
 */
import { Fragment } from 'react';

import { Page, Spacer } from '../kit/Page';
import { VerticalLine, Box, Pic, Tap, Words } from '../kit/basics';
import { FullButton, Link } from '../kit/buttons';
import { Entry } from '../kit/fields';
import { ProviderLogo } from '../kit/joining';

export default function Login() {
  // The divider is drawn for an index above 0, so two links get one line between them and none at
  // the edges. A named `Fragment` is needed there because the short form can't take a key. The
  // banner's negative margins of 20 carry it over the padding around the content, and its
  // automatic width lets `alignSelf` stretch it.
  return (
    <Page padded>
      <Words look="tit">로그인</Words>
      <Entry placeholder="아이디(이메일)" style={{ marginBottom: 10 }} />
      <Entry placeholder="비밀번호" password style={{ marginBottom: 20 }} />
      <FullButton label="로그인" />
      <Box spread style={{ marginVertical: 24 }}>
        <Link look="h2">회원가입</Link>
        <Box row>
          {['아이디 찾기', '비밀번호 찾기'].map((label, index) => (
            <Fragment key={label}>
              {index > 0 && <VerticalLine />}
              <Tap>
                <Words look="textGray8">{label}</Words>
              </Tap>
            </Fragment>
          ))}
        </Box>
      </Box>
      <Box row look="jSpaceE">
        <ProviderLogo kind="kakao" size={60} />
        <ProviderLogo kind="naver" size={60} />
        <ProviderLogo kind="apple" size={60} />
      </Box>
      <Spacer />
      <Pic
        name="sample_banner"
        style={{ width: 'auto', alignSelf: 'stretch', marginHorizontal: -20, marginBottom: -20 }}
      />
    </Page>
  );
}
