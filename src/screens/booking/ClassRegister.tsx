import { StackActions, useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { TabPages } from '@/components/list/TabPages';
import { useNavigation, useRoute } from '@/navigation/navigation';
import { useSharedValue } from '@/platform/animation';

import { ClassInfo } from './ClassInfo';
import { ClassQrcode } from './ClassQrcode';
import { ClassRegisterProvider } from './registration';

const steps = ['ClassQrcode', 'ClassInfo'] as const;

/** The phone's own camera may read the code instead: its link opens above, and there is no scanner to come back to. */
function useGiveWay(isScanning: boolean) {
  const navigation = useNavigation();
  const { key: source } = useRoute<'ClassRegister'>();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused || !isScanning) return;
    const { key: target, routes } = navigation.getState();
    const above = routes[routes.findIndex(({ key }) => key === source) + 1];
    if (above?.name === 'ClassRegister') navigation.dispatch({ ...StackActions.pop(), source, target });
  }, [isFocused, isScanning, navigation, source]);
}

/** Registers a class that has begun: first the code, then the hour and the child. */
export default function ClassRegister() {
  const { classNo } = useRoute<'ClassRegister'>().params ?? {};
  const [index, setIndex] = useState(0);
  const position = useSharedValue(0);
  useGiveWay(index === 0);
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
            <ClassQrcode step={stepOf(0)} classNo={classNo} onNext={() => setIndex(1)} />
          ) : (
            <ClassInfo step={stepOf(1)} />
          )
        }
      />
    </ClassRegisterProvider>
  );
}
