import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { TabPages } from '@/components/list/TabPages';
import { useGoBack, useNavigation, useRoute } from '@/navigation/navigation';
import { useSharedValue } from '@/platform/animation';

import { ClassInfo } from './ClassInfo';
import { ClassQrcode } from './ClassQrcode';
import { ClassRegisterProvider } from './ClassRegisterContext';

const steps = ['ClassQrcode', 'ClassInfo'] as const;

/**
 * Closes this screen below a newer one of the same kind. That one opens when the parent scans the code with the phone's
 * own camera instead; going back from it shouldn't lead to a scanner.
 */
function useCloseUnderNewer(isScanning: boolean) {
  const navigation = useNavigation();
  const route = useRoute<'ClassRegister'>();
  const goBack = useGoBack();
  const isFocused = useIsFocused();
  const closeUnderNewer = useEffectEvent(() => {
    const top = navigation.getState().routes.at(-1);
    if (isScanning && top?.name === route.name && top.key !== route.key) goBack();
  });
  useEffect(() => {
    if (!isFocused) closeUnderNewer();
  }, [isFocused]);
}

/** Registers a class that has begun: first the code, then the hour and the child. */
export default function ClassRegister() {
  const { params } = useRoute<'ClassRegister'>();
  const [index, setIndex] = useState(0);
  const position = useSharedValue(0);
  useCloseUnderNewer(index === 0);
  const stepOf = (step: number) => ({ number: step + 1, total: steps.length, isShown: step === index });
  return (
    <ClassRegisterProvider>
      <TabPages
        index={index}
        onIndex={setIndex}
        keys={steps}
        position={position}
        swipes={false}
        lazy
        renderPage={(step) =>
          step === 0 ? (
            <ClassQrcode step={stepOf(0)} link={params} onNext={() => setIndex(1)} />
          ) : (
            <ClassInfo step={stepOf(1)} />
          )
        }
      />
    </ClassRegisterProvider>
  );
}
