import { useEffect, useEffectEvent, useState } from 'react';

import { isWebAddress } from '@/base/safeAddress';
import { ErrorContent } from '@/components/loading/ErrorContent';
import { WebPage } from '@/components/web/WebPage';
import { useGoBack, useNavigation, useParams } from '@/navigation/navigation';

/** A web page inside the application. */
export default function WebViewModal() {
  const { source, title, options } = useParams<'WebViewModal'>();
  const navigation = useNavigation();
  const goBack = useGoBack();
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const usable = source && isWebAddress(source.uri);
  const open = useEffectEvent(() => {
    if (title) navigation.setOptions({ title });
    if (!usable) goBack();
  });
  useEffect(() => open(), []);

  if (!usable) return null;
  if (state === 'failed')
    return <ErrorContent message="페이지를 불러올 수 없습니다." onTryAgain={() => setState('loading')} />;
  return (
    <WebPage
      source={source}
      isLoading={state === 'loading'}
      onShown={() => setState((now) => (now === 'loading' ? 'shown' : now))}
      onFailure={() => setState('failed')}
      {...options}
    />
  );
}
