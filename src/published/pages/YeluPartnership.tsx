import { colors } from '@/components/look/theme';

import { Box, Tap, Words } from '../kit/basics';
import { FullButton } from '../kit/buttons';
import { Field, Label } from '../kit/fields';
import { Dot } from '../kit/labels';
import { CheckMark } from '../kit/marks';
import { Page } from '../kit/Page';

const notes = [
  'jpg, jpeg, png, pdf, pptx, xlsx, docx, zip만 첨부 가능합니다.',
  '파일 첨부는 최대 5개, 최대 10MB까지 등록 가능합니다. ',
];
const file = 'C:\\fakepath\\20201019_151212.png';
const privacy = [
  ['1. 개인정보의 수집 및 이용 목적', '- ㈜옐루옐루에 접수된 제휴 문의에 대한 답변'],
  ['2. 수집항목', '- 회사/단체명, 제안자명, 연락처, 이메일'],
  ['3. 개인정보의 보유 및 이용기간', '- 수집일로부터 3년 보유 후 삭제'],
  [
    '4. 동의거부 권리 알림',
    '- 서비스 이용자는 개인정보 수집에 대해 동의를 거부할 수 있으며 이 경우 제휴문의 서비스 이용에 제한이 발생합니다.',
  ],
];

export default function YeluPartnership() {
  return (
    <Page padded>
      {['제목', '회사, 단체명', '담당자명', '담당자명 이메일'].map((label) => (
        <Field key={label} label={label} required />
      ))}
      <Field label="내용" required style={{ height: 160 }} />
      <Label>파일 첨부</Label>
      <Tap look={['btn54', 'btnBorder']}>
        <Words look="h2n">첨부파일</Words>
      </Tap>
      <Box style={{ gap: 6, marginVertical: 14 }}>
        {notes.map((note) => (
          <Box key={note} row style={{ gap: 6 }}>
            <Dot size={3} color={colors.gray8} />
            <Words look={['small', 'textGray8', 'flex1']}>{note}</Words>
          </Box>
        ))}
      </Box>
      <Box look="bgGrayF" style={{ gap: 8, marginBottom: 24, padding: 16, borderWidth: 1, borderColor: colors.grayD }}>
        <Words look="textMain">{file}</Words>
        <Words look="textMain">{file}</Words>
      </Box>
      <Label>개인정보 수집 및 이용 안내</Label>
      <Box style={{ gap: 8, padding: 16, borderWidth: 1, borderColor: colors.grayD }}>
        {privacy.map(([heading, line]) => (
          <Box key={heading} style={{ gap: 4 }}>
            <Words look="font12">{heading}</Words>
            <Words look={['small', 'textGray8', 'pL10']}>{line}</Words>
          </Box>
        ))}
      </Box>
      <Tap row look={['asCenter', 'mV30']}>
        <CheckMark tick="on" />
        <Words>내용을 확인했습니다.</Words>
      </Tap>
      <FullButton kind="main" label="등록" />
    </Page>
  );
}
