import { colors } from '@/components/theme';

import { Block, Page } from '../kit/Page';
import { Words } from '../kit/basics';
import { CancelButton, CancelReason, ClassItem } from '../kit/mypage';
import { ClassFacts } from '../kit/values';

const shy = '아이가 낯을 가려요. 친절하게 대해주세요.';

export default function MyYelu07() {
  return (
    <Page ground={colors.grayF}>
      <Block first>
        <Words look="h2 thin">
          {'주문번호 '}
          <Words look="h2">{'330220330\u200b'}</Words>
        </Words>
      </Block>
      <Block>
        <ClassItem />
        <ClassFacts place="경기도 옐루시 놀이읍 햇살로 25" remark={`${shy} ${shy}`} />
        <CancelReason />
      </Block>
      <CancelButton />
    </Page>
  );
}
