import { useState } from 'react';

import { CollapsingTabs } from '@/components/list/CollapsingTabs';

import { MyFavoriteClass, MyFavoriteInstrctr, MyFavoritePlace, MyFavoriteProdcut } from './favorites';

export const FavoriteTabs = [
  { key: '옐루수업', title: '옐루수업', scene: MyFavoriteClass },
  { key: '옐루몰', title: '옐루몰', scene: MyFavoriteProdcut },
  { key: '수업장소', title: '수업장소', scene: MyFavoritePlace },
  { key: '선생님', title: '선생님', scene: MyFavoriteInstrctr },
] as const;

/** Everything that the member has marked with a heart. */
export default function MyFavorite() {
  const [index, setIndex] = useState(0);
  return (
    <CollapsingTabs
      tabs={FavoriteTabs}
      index={index}
      onIndex={setIndex}
      lazy
      header={{ title: 'MY 찜' }}
      renderPage={({ scene: Scene }, { progress, headerHeight, totalHeaderHeight, scrollIndicatorInsets }) => (
        // Leaves out `focus`, which would reset how far each list has moved the header.
        <Scene {...{ progress, headerHeight, totalHeaderHeight, scrollIndicatorInsets }} />
      )}
    />
  );
}
