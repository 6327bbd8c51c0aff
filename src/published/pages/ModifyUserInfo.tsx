/*
 * Draws the member's details as settings rows, followed by the marketing switch with its
 * explanation and the links to log out or leave. The values are fixed samples, and the page
 * neither sets nor reads the state of the switch.
 */
import Switch from '@/components/controls/Switch';
import { colors } from '@/components/look/theme';
import { Description, Hr, Row, SubRow } from '@/components/settings/Row';

import { VerticalLine, Box, Words } from '../kit/basics';
import { Page } from '../kit/Page';

/**
 * Given to the rows for nickname, password and phone number. The ID row gets no handler, which
 * sets it apart as the one detail that can't be pressed.
 */
const nothing = () => undefined;
/**
 * Joined without a separator, so the spaces inside the parts are the spacing: the result reads
 * "MY옐루 > 알림 > 알림설정".
 */
const path = ['MY옐루 ', '>', ' 알림 ', '>', ' 알림설정'];

export default function ModifyUserInfo() {
  return (
    <Page>
      <Row title="기본정보" />
      <Hr />
      <SubRow title="ID(이메일)" leftItem="yelu@yelu.test" />
      <SubRow title="닉네임" leftItem="옐루맘" onPress={nothing} />
      <SubRow title="비밀번호" leftItem="********" onPress={nothing} />
      <SubRow title="휴대폰 번호" leftItem="010-0000-0000" onPress={nothing} />
      <Hr />
      <Row title="마케팅 정보 수신 동의" leftItem={<Switch />} />
      <Description
        description={
          <>
            {
              '서비스의 중요 안내사항 및 주문/배송에 대한 정보는 위 수신 여부와 관계없이 발송됩니다.\u200b\n앱 푸시 알림은 앱 로그인 후 '
            }
            <Words look={['font12', 'bold', 'textMain', 'textUnderline']}>{path.join('')}</Words>
            에서 끄실 수 있습니다.
          </>
        }
      />
      <Hr />
      <Row
        title=""
        leftItem={
          <Box row>
            <Words look={['textGray8', 'textUnderline']}>로그아웃</Words>
            <VerticalLine color={colors.gray8} />
            <Words look={['textGray8', 'textUnderline']}>회원탈퇴</Words>
          </Box>
        }
      />
    </Page>
  );
}
