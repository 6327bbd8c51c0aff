import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { clamp } from '@/base/clamp';
import { CustomTabView } from '@/components/list/CustomTabView';
import { colors } from '@/components/look/theme';
import { useParams } from '@/navigation/navigation';

import { Question } from './Question';
import { QuestionHistory } from './QuestionHistory';

const tabs = [
  { key: 'question', title: '문의하기' },
  { key: 'questionHistory', title: '나의 문의내역' },
];

/** Asks a teacher of one of the member's classes, and shows the answers. */
export default function TeacherQuestion() {
  const { activeTab = 0, teacher } = useParams<'TeacherQuestion'>();
  const [index, setIndex] = useState(clamp(activeTab, 0, tabs.length - 1) || 0);
  return (
    <View style={styles.screen}>
      <CustomTabView
        tabs={tabs}
        index={index}
        onIndex={setIndex}
        renderPage={({ key }) =>
          key === 'question' ? <Question isShown={index === 0} preset={teacher} /> : <QuestionHistory />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });
