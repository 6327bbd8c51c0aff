import { colors } from '@/components/look/theme';

import { Box, Pic, Tap, Triangle, Words } from './basics';
import { Link } from './buttons';
import { Entry, Field, Label } from './fields';
import { ConsentRow } from './marks';

export const brands = {
  kakao: ['#ffeb04', 'ic_kakao'],
  naver: ['#40c429', 'ic_naver_n'],
  apple: ['#000', 'ic_Apple'],
} as const;

/** A sign-in provider's logo on a square of its colour. */
export const ProviderLogo = ({
  kind,
  size,
  decorative,
}: {
  kind: keyof typeof brands;
  size: number;
  decorative?: boolean;
}) => {
  const [backgroundColor, name] = brands[kind];
  const Square = decorative ? Box : Tap;
  return (
    <Square look="center" label={kind} style={{ width: size, height: size, borderRadius: size / 5, backgroundColor }}>
      <Pic name={name} size={decorative ? [size / 2, size / 2] : undefined} />
    </Square>
  );
};

export const NewPassword = () => (
  <Box style={{ marginBottom: 24 }}>
    <Label required>비밀번호</Label>
    <Entry placeholder="비밀번호 입력" password style={{ marginBottom: 10 }} />
    <Entry placeholder="비밀번호 재입력" password />
    <Words look={['inputDec', 'small']}>영문,숫자,특수문자 중 2가지 이상 의 문자조합 8-32자로 입력해주세요.</Words>
  </Box>
);

export const PhoneCertification = () => (
  <Box style={{ gap: 10, marginBottom: 24 }}>
    <Words look={['label', 'thin']} style={{ marginBottom: 0 }}>
      휴대폰 번호<Words look="textRed">*</Words>
    </Words>
    <Box row style={{ gap: 10 }}>
      <Entry placeholder="-없이 숫자만 입력" style={{ flex: 1, minWidth: 0 }} />
      <Tap look={['btn54', 'btnActive']}>
        <Words look={['h2n', 'textMain']}>인증번호 받기</Words>
      </Tap>
    </Box>
    <Box row style={{ borderWidth: 1, borderColor: colors.grayD }}>
      <Entry placeholder="-없이 숫자만 입력" style={{ flex: 1, minWidth: 0, borderWidth: 0 }} />
      <Words look={['font12', 'textRed']} style={{ paddingRight: 16 }}>
        2:45 남음
      </Words>
    </Box>
    <Box spread>
      <Words look={['font12', 'textGray8']}>인증번호가 도착하지 않았나요?</Words>
      <Link look={['font12', 'textRed']}>다시 받기</Link>
    </Box>
  </Box>
);

export const ReferralCode = () => (
  <Field
    label="추천인 코드"
    placeholder="추천인코드 입력"
    note={
      '추천인 코드를 등록하고 추천인과 함께 혜택을 받아보세요.\n(진행중인 이벤트에 따라 혜택이 상이할 수 있습니다.)'
    }
  />
);

/** A button that accepts all terms, then a check box for each. */
export const AllTerms = ({ arrows }: { arrows?: boolean }) => (
  <Box>
    <Tap row look={['btnFull', 'btnDisable']} style={{ gap: 10, marginBottom: 10 }}>
      <Pic name="check_off" />
      <Words look={['btnFullText', 'textGray8']}>모든 약관 동의</Words>
    </Tap>
    <ConsentRow ticked text="[필수] 이용약관 동의" arrow={arrows ? 'turned' : undefined} />
    <ConsentRow text="[필수] 개인정보 수집 및 이용 동의" arrow={arrows ? 'plain' : undefined} />
    <ConsentRow text="[필수] 만 14세 이상 확인" />
    <ConsentRow text="[선택] 마케팅 정보 수신 동의" arrow={arrows ? 'plain' : undefined} />
  </Box>
);

/** A speech bubble that points to the element below it. */
export const Bubble = ({ children }: { children: string }) => (
  <Box look={['aCenter', 'mB10']}>
    <Box
      look="bgWhite"
      style={{
        paddingVertical: 8,
        paddingHorizontal: 16,
        borderWidth: 1,
        borderColor: colors.main,
        borderRadius: 18,
        boxShadow: '0 2px 6px rgba(0,0,0,.1)',
      }}
    >
      <Words look={['font12', 'textMain']}>{children}</Words>
    </Box>
    <Box style={{ marginTop: -1 }}>
      <Triangle color={colors.main} size={6} />
      <Box style={{ position: 'absolute', top: -1, left: 1 }}>
        <Triangle color="white" size={5} />
      </Box>
    </Box>
  </Box>
);
