/*
 * Lets the user pick one of three sample children and enables the delete button once one is
 * picked. Pressing another card moves the selection, and pressing the same card again keeps it.
 */
import { useState } from 'react';

import Button from '@/components/controls/Button';

import { Words } from '../kit/basics';
import { Page } from '../kit/Page';

import { ChildItem, sampleChild } from './ChildItem';

export default function ChildManageDelete() {
  // Holds the index of the chosen card. The first card is 0, so the button has to compare with
  // `undefined`; a plain truth test would leave it disabled for that card.
  const [chosen, setChosen] = useState<number>();
  return (
    <Page padded>
      <Words look={['font20', 'bold', 'mB20']}>{'삭제할 자녀정보를 선택해주세요\u200b.'}</Words>
      {['F', 'M', 'F'].map((gender, index) => (
        <ChildItem
          key={index}
          {...sampleChild}
          gender={gender}
          selected={chosen === index}
          onSelect={() => setChosen(index)}
        />
      ))}
      <Button label="삭제" disabled={chosen === undefined} onPress={() => undefined} />
    </Page>
  );
}
