/*
 * Lays out an address confirmation screen: search area, found address with an optional detail
 * entry, then the confirm button. The white box has flexGrow 1 and justifyContent flex-end, so its
 * spare height collects above the button instead of under it.
 */
import { colors } from '@/components/look/theme';

import { Box, Words } from '../kit/basics';
import { FullButton } from '../kit/buttons';
import { Entry } from '../kit/fields';
import { AddressSearch } from '../kit/finder';
import { Block, Page } from '../kit/Page';

export default function YeluFind01() {
  return (
    <Page background={colors.grayF}>
      <AddressSearch />
      <Block>
        <Words look="h2n" style={{ marginBottom: 12 }}>
          서울특별시 옐루구 놀이로 12
        </Words>
        <Entry placeholder="상세주소를 입력해주세요 (선택)" style={{ fontSize: 12 }} />
      </Block>
      <Box look="bgWhite" style={{ flexGrow: 1, justifyContent: 'flex-end', padding: 20 }}>
        <FullButton kind="disable" label="확인" />
      </Box>
    </Page>
  );
}
