/*
 * Shows a search field for places and teachers under a two-tab bar switching between place or
 * teacher search and area search.
 */
import { Page } from '../kit/Page';
import { Tabs } from '../kit/bars';
import { SearchField } from '../kit/fields';

export default function YeluFind05() {
  return (
    <Page padded top={<Tabs labels={['장소/선생님 검색', '지역 검색']} icons={['ic_spot_active', 'ic_area']} />}>
      <SearchField placeholder="장소, 선생님 입력" />
    </Page>
  );
}
