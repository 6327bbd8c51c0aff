/*
 * Asks for agreement to the terms alone, using the same `AllTerms` as JoinMember02 but without its
 * arrows.
 */
import { Page, Spacer } from '../kit/Page';
import { Words } from '../kit/basics';
import { FullButton } from '../kit/buttons';
import { AllTerms } from '../kit/joining';

export default function JoinMember04() {
  return (
    <Page padded>
      <Words look="tit">약관동의</Words>
      <AllTerms />
      <Spacer />
      <FullButton label="다음" />
    </Page>
  );
}
