import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { clamp } from '@/base/clamp';
import { CustomTabView } from '@/components/list/CustomTabView';
import { colors } from '@/components/look/theme';
import { useParams } from '@/navigation/navigation';

import { SouvenirHistory } from './SouvenirHistory';
import { SouvenirWrite } from './SouvenirWrite';

const tabs = [
  { key: 'question', title: '기념품 신청', Page: SouvenirWrite },
  { key: 'questionHistory', title: '기념품 신청 이력', Page: SouvenirHistory },
];

/** The souvenirs that children get after four and eight semesters: an application form and earlier applications. */
export default function Souvenir() {
  const { activeTab = 0 } = useParams<'Souvenir'>();
  const [index, setIndex] = useState(clamp(activeTab, 0, tabs.length - 1) || 0);
  return (
    <View style={styles.screen}>
      <CustomTabView tabs={tabs} index={index} onIndex={setIndex} renderPage={({ Page }) => <Page />} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });
