/*
 * Shows the kit's text fields and dropdowns in their states, each under a heading, as a static
 * sample sheet. The state of a field is passed in as `state`, so the error and focus looks appear
 * without typing or focusing.
 */
import { type ReactNode } from 'react';

import { Page } from '../kit/Page';
import { Box, Words } from '../kit/basics';
import { Dropdown, Entry, Label } from '../kit/fields';

/**
 * The space below the heading is a margin of the heading itself, not a gap, so a label, its field
 * and the note under it keep their own spacing.
 */
const Example = ({ heading, children }: { heading: string; children: ReactNode }) => (
  <Box style={{ marginBottom: 36 }}>
    <Words style={{ marginBottom: 12 }}>{heading}</Words>
    {children}
  </Box>
);
/**
 * Shared by the three dropdowns, which leaves look, height and arrow as their visible differences.
 */
const prompt = '옵션을 선택하세요.';

export default function DesignGuideText() {
  return (
    <Page padded>
      <Example heading="INPUT actvie">
        <Label>아이디</Label>
        <Entry placeholder="입력하세요" />
        <Words look="inputDec">사용 가능한 특수문자는 ( _ / - / .) 입니다.</Words>
      </Example>
      <Example heading="INPUT error">
        <Label required>닉네임</Label>
        <Entry placeholder="입력하세요" state="error" />
        <Words look={['inputDec', 'textRed']}>이메일 형식이 올바르지 않습니다.</Words>
      </Example>
      <Example heading="INPUT focus">
        <Label required>닉네임</Label>
        <Entry placeholder="입력하세요" state="focus" />
      </Example>
      <Example heading="Dropdown_54 Inactive">
        <Dropdown text={prompt} />
      </Example>
      <Example heading="Dropdown_54 Disabled">
        <Dropdown text={prompt} look={['h2n', 'textGray8']} disabled arrow="ic_arrow_b_5_disable" />
      </Example>
      <Example heading="Dropdown_45 Inactive">
        <Dropdown text={prompt} look={['font12', 'textGrayA']} low arrow="ic_arrow_b_5_disable" />
      </Example>
      <Example heading="new mark">
        <Box row>
          <Words lines={1}>옐루프렌즈와 함께하는 봄맞이 놀이</Words>
          <Box look={['newMark', 'mB10']} />
        </Box>
      </Example>
    </Page>
  );
}
