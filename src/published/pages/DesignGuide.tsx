/*
 * Shows the kit's buttons, flags, check boxes and radio buttons in their different states, grouped
 * under headings. Full-width buttons come from the kit, while the smaller ones are built here by
 * `Button` from look names, so the page also records which looks belong together. The states are
 * fixed values and the taps have no handlers: pressing a check box doesn't change it.
 */
import { type ReactNode } from 'react';

import { Page } from '../kit/Page';
import { Box, Tap, Words, type Look } from '../kit/basics';
import { FullButton } from '../kit/buttons';
import { Flag } from '../kit/labels';
import { CheckMark, RadioMark } from '../kit/marks';

/**
 * The gap puts 12 between the heading and each child, so a group may hold several rows without
 * margins of their own; 36 then separates it from the next group.
 */
const Example = ({ heading, children }: { heading: string; children: ReactNode }) => (
  <Box style={{ gap: 12, marginBottom: 36 }}>
    <Words>{heading}</Words>
    {children}
  </Box>
);

/**
 * `look` styles the pressable box and `text` the words in it. They are apart because the words
 * don't take their colour from the box: the black button needs `textWhite` as well as `bgBlack`.
 */
const Button = ({ look, text, label }: { look: Look; text?: Look; label: string }) => (
  <Tap look={look}>
    <Words look={text}>{label}</Words>
  </Tap>
);

/**
 * A plain function and not a component, called as `rounds('btn54')`. It draws the same outlined
 * and black pair for both heights, so the two groups differ in nothing but the height look.
 */
const rounds = (height: 'btn54' | 'btn34') => (
  <Box row style={{ gap: 10 }}>
    <Button look={[height, 'btnBorderG', 'btnRound']} text="h2n" label="더보기" />
    <Button look={[height, 'bgBlack', 'btnRound']} text={['h2n', 'textWhite']} label="목록" />
  </Box>
);

export default function DesignGuide() {
  // The check box states are declared `as const` so that they keep their literal types; both
  // `CheckMark` and the lookup of the state's wording rely on that. For "on" the look is false,
  // which leaves the words in their default colour.
  return (
    <Page padded>
      <Example heading="Outline style">
        <FullButton kind="border" label="BUTTON LABEL" />
      </Example>
      <Example heading="Active blue">
        <FullButton kind="main" label="BUTTON LABEL" />
      </Example>
      <Example heading="Active black">
        <FullButton kind="black" label="BUTTON LABEL" />
      </Example>
      <Example heading="disable button">
        <FullButton kind="disable" label="BUTTON LABEL" />
        <Words>양옆 버튼</Words>
        <Box row>
          <FullButton kind="disable" label="BUTTON LABEL" style={{ flex: 1 }} />
          <FullButton kind="black" label="BUTTON LABEL" style={{ flex: 1 }} />
        </Box>
      </Example>
      <Example heading="BUTTON HEIGHT 54">
        <Box row style={{ gap: 10 }}>
          <Button look={['btn54', 'btnActive']} text={['h2n', 'textMain']} label="BUTTON Active" />
          <Button look={['btn54', 'btnDisable']} text={['h2n', 'textGray8']} label="BUTTON disable" />
        </Box>
        {rounds('btn54')}
      </Example>
      <Example heading="BUTTON HEIGHT 34">
        <Box row>
          <Button look={['btn34', 'btnBorder']} label="Label" />
        </Box>
        {rounds('btn34')}
      </Example>
      <Example heading="Button_tag">
        <Button look="btnTag" text="btnTagText" label="#ButtonTag" />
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
            <Words look={tick !== 'on' && 'textGrayA'}>
              checkbox {{ on: 'active', off: 'Inactive', disabled: 'Disabled' }[tick]}
            </Words>
          </Tap>
        ))}
      </Example>
      <Example heading="check box">
        {[true, false].map((on) => (
          <Tap key={String(on)} look="radioArea">
            <RadioMark on={on} />
            <Words look={!on && 'textGrayD'}>{on ? 'radio active' : 'radio Inactive'}</Words>
          </Tap>
        ))}
      </Example>
    </Page>
  );
}
