import { useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { clamp } from '@/base/clamp';
import { CustomTabView } from '@/components/list/CustomTabView';
import { colors } from '@/components/look/theme';
import { useIsMember } from '@/components/members/forMembers';
import { useParams } from '@/navigation/navigation';

import FrequentlyAskedQuestions from './FrequentlyAskedQuestions';
import OneOnOneQuestion from './OneOnOneQuestion';

type HelpTab = { key: string; title: string; Page: ComponentType<{ isClassCode?: boolean }>; auth: boolean };

export const CustomerServiceTabs: readonly HelpTab[] = [
  { key: 'FAQ', title: 'FAQ', Page: FrequentlyAskedQuestions, auth: false },
  { key: 'one-on-oneQuestion', title: '1:1 문의', Page: OneOnOneQuestion, auth: true },
];

/** The customer centre: frequent questions for everybody, and for members a form for their own question. */
export default function CustomerService() {
  const { activeTab = 0, isClassCode = false } = useParams<'CustomerService'>();
  const isLogin = useIsMember();
  const tabs = CustomerServiceTabs.filter(({ auth }) => isLogin || !auth);
  const [index, setIndex] = useState(clamp(activeTab, 0, CustomerServiceTabs.length - 1) || 0);
  return (
    <View style={styles.screen}>
      {/* Guests get the same tab view, so that a parent who is signed in while reading keeps her scroll position. */}
      <CustomTabView
        tabs={tabs}
        titled={isLogin}
        index={Math.min(index, tabs.length - 1)}
        onIndex={setIndex}
        renderPage={({ Page }) => <Page isClassCode={isClassCode} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });
