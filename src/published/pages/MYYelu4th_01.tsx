import { useState } from 'react';

import { CollapsingTabs } from '@/components/list/CollapsingTabs';
import { TabBar } from '@/components/list/TabBar';

import { Box, Words } from '../kit/basics';

/**
 * The title doubles as the key, so two tabs must not share a title.
 */
const WishlistTabs = ['옐루수업', '옐루몰', '수업장소', '선생님'].map((title) => ({ key: title, title }));

/** The header and the tabs work; the tabs' pages show only their names. */
export default function MYYelu4th_01() {
  // The page owns the position of the tabs: CollapsingTabs reports a change through `onIndex` and
  // gets the new index back, so without this state the tabs would stay on the first one.
  const [index, setIndex] = useState(0);
  return (
    <CollapsingTabs
      tabs={WishlistTabs}
      index={index}
      onIndex={setIndex}
      header={{ title: 'MY찜' }}
      renderTabBar={(props) => <TabBar {...props} scrolls tall />}
      renderPage={({ title }) => (
        <Box look={['container', 'center']}>
          <Words>{title}</Words>
        </Box>
      )}
    />
  );
}
