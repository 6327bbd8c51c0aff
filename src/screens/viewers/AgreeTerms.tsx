import { useEffect, useEffectEvent } from 'react';

import { useNavigation, useParams } from '@/navigation/navigation';

import TermsContent from './TermsContent';

/** The full text of one or several terms. */
export default function AgreeTerms() {
  const { termsList = [], title } = useParams<'AgreeTerms'>();
  const navigation = useNavigation();
  const setTitle = useEffectEvent(() => {
    if (title) navigation.setOptions({ title });
  });
  useEffect(() => setTitle(), []);
  return <TermsContent termsList={termsList} />;
}
