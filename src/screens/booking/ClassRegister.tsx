import { useState } from 'react';

import { useStateOf } from '@/base/useStateOf';
import { TabPages } from '@/components/list/TabPages';
import { useRoute } from '@/navigation/navigation';
import { useSharedValue } from '@/platform/animation';

import { ClassInfo } from './ClassInfo';
import { ClassQrcode } from './ClassQrcode';
import { ClassRegisterProvider } from './registration';

const steps = ['ClassQrcode', 'ClassInfo'] as const;

/** Registers a class that has begun. A parent whom it sent to the phone's own camera comes back with a link to it. */
export default function ClassRegister() {
  const { params } = useRoute<'ClassRegister'>();
  const [times] = useStateOf<number>(params, (last = 0) => last + 1);
  return <Steps key={times} classNo={params?.classNo} />;
}

/** First the code, then the hour and the child. */
function Steps({ classNo }: { classNo: string | undefined }) {
  const [index, setIndex] = useState(0);
  const position = useSharedValue(0);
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
