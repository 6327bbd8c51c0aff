import { useEffect, useEffectEvent } from 'react';

import { useNavigation, useRoute } from '@/navigation/navigation';
import type { RouteParams } from '@/navigation/routes';

import TermsContent from './TermsContent';

/** One or several terms in full. */
export default function AgreeTerms() {
  const { termsList = [], title }: Partial<RouteParams['AgreeTerms']> = useRoute<'AgreeTerms'>().params ?? {};
  const navigation = useNavigation();
  const setTitle = useEffectEvent(() => {
    if (title) navigation.setOptions({ title });
  });
  useEffect(() => setTitle(), []);
  return <TermsContent termsList={termsList} />;
}
