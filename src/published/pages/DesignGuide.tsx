import { type ReactNode } from 'react';

import { Page } from '../kit/Page';
import { Box, Tap, Words } from '../kit/basics';
import { Flag } from '../kit/labels';
import { CheckMark, RadioMark } from '../kit/marks';

const Example = ({ heading, children }: { heading: string; children: ReactNode }) => (
  <Box style={{ gap: 12, marginBottom: 36 }}>
    <Words>{heading}</Words>
    {children}
  </Box>
);

const Labelled = ({
  look,
  text = 'textWhite',
  label = 'BUTTON LABEL',
  flex,
}: {
  look: string;
  text?: string;
  label?: string;
  flex?: boolean;
}) => (
  <Tap look={look} style={flex && { flex: 1 }}>
    <Words look={look.includes('btnFull') ? `btnFullText ${text}` : text}>{label}</Words>
  </Tap>
);

const rounds = (height: string) => (
  <Box row style={{ gap: 10 }}>
    <Labelled look={`${height} btnBorderG btnRound`} text="h2 thin" label="더보기" />
    <Labelled look={`${height} bgBlack btnRound`} text="h2 thin textWhite" label="목록" />
  </Box>
);

export default function DesignGuide() {
  return (
    <Page padded>
      <Example heading="Outline style">
        <Labelled look="btnFull btnBorder" text="" />
      </Example>
      <Example heading="Active blue">
        <Labelled look="btnFull bgMain" />
      </Example>
      <Example heading="Active black">
        <Labelled look="btnFull bgBlack" />
      </Example>
      <Example heading="disable button">
        <Labelled look="btnFull btnDisable" text="textGray8" />
        <Words>양옆 버튼</Words>
        <Box row>
          <Labelled look="btnFull btnDisable" text="textGray8" flex />
          <Labelled look="btnFull bgBlack" flex />
        </Box>
      </Example>
      <Example heading="BUTTON HEIGHT 54">
        <Box row style={{ gap: 10 }}>
          <Labelled look="btn54 btnActive" text="h2 thin textMain" label="BUTTON Active" />
          <Labelled look="btn54 btnDisable" text="h2 thin textGray8" label="BUTTON disable" />
        </Box>
        {rounds('btn54')}
      </Example>
      <Example heading="BUTTON HEIGHT 34">
        <Box row>
          <Labelled look="btn34 btnBorder" text="h3" label="Label" />
        </Box>
        {rounds('btn34')}
      </Example>
      <Example heading="Button_tag">
        <Labelled look="btnTag" text="btnTagText" label="#ButtonTag" />
      </Example>
      <Example heading="flag">
        <Box row style={{ gap: 4 }}>
          <Flag kind="best">Best</Flag>
          <Flag kind="premium">PREMIUM</Flag>
          <Flag kind="new">NEW</Flag>
        </Box>
      </Example>
      <Example heading="check box">
        {(['on', 'off', 'disabled'] as const).map((tick) => (
          <Tap key={tick} look="checkBoxArea">
            <CheckMark tick={tick} />
            <Words look={tick === 'on' ? 'h3' : 'h3 textGrayA'}>
              checkbox {{ on: 'active', off: 'Inactive', disabled: 'Disabled' }[tick]}
            </Words>
          </Tap>
        ))}
      </Example>
      <Example heading="check box">
        {[true, false].map((on) => (
          <Tap key={String(on)} look="radioArea">
            <RadioMark on={on} />
            <Words look={on ? 'h3' : 'h3 textGrayD'}>{on ? 'radio active' : 'radio Inactive'}</Words>
          </Tap>
        ))}
      </Example>
    </Page>
  );
}
