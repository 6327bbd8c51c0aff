import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ClassOrderSheetInfo } from '@/api/classes';
import type { TermsAnswer } from '@/api/types';
import { YesNo } from '@/base/utils';
import Check from '@/components/controls/Check';
import { Chevron } from '@/components/controls/Chevron';
import { FoldingBlock } from '@/components/orders/Block';
import type { CheckedBlock } from '@/components/orders/useOrderPayment';
import { Touchable } from '@/components/pressing/Touchable';
import type { Placed } from '@/components/scrolling/useScrollToPart';
import { useNavigation } from '@/navigation/navigation';

export type TermsBlock = CheckedBlock & { getTermsList: () => TermsAnswer[] };

type TermsInfoProps = {
  ref?: Ref<TermsBlock>;
  termsList: NonNullable<ClassOrderSheetInfo['stplatList']>;
  scrollToRef: (block: Placed) => void;
};

/** The terms that the parent agrees to with an order of classes. */
export function ClassOrderSheetTermsInfo({ ref, termsList, scrollToRef }: TermsInfoProps) {
  const navigation = useNavigation();
  const block = useRef<View>(null);
  const [agreed, setAgreed] = useState<number[]>([]);
  const [unfolded, setUnfolded] = useState(0);

  useImperativeHandle(ref, () => ({
    checkValidation: () => {
      if (termsList.every(({ essntlAt, agreeManageNo }) => !YesNo(essntlAt) || agreed.includes(agreeManageNo)))
        return undefined;
      const show = () => {
        setUnfolded(unfolded + 1);
        scrollToRef(block.current);
      };
      return { message: '필수 이용약관에 동의해주세요', callback: show };
    },
    getTermsList: () =>
      termsList.map(({ agreeManageNo }) => ({ agreeManageNo, agreeAt: agreed.includes(agreeManageNo) ? 'Y' : 'N' })),
  }));

  return (
    <View ref={block} collapsable={false}>
      <FoldingBlock key={unfolded} title="주문 동의">
        {termsList.map((term) => {
          const { agreeManageNo, agreeSj } = term;
          const others = agreed.filter((number) => number !== agreeManageNo);
          return (
            <View key={agreeManageNo} style={styles.row}>
              <Check
                checked={others.length < agreed.length}
                label={agreeSj}
                onChecked={(checked) => setAgreed(checked ? [...others, agreeManageNo] : others)}
                style={styles.term}
              />
              <Touchable
                aria-label={`${agreeSj} 보기`}
                hitSlop={5}
                onPress={() => navigation.navigate('AgreeTerms', { termsList: [term] })}
                style={styles.read}
              >
                <Chevron direction="right" />
              </Touchable>
            </View>
          );
        })}
      </FoldingBlock>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  term: { flex: 1, minHeight: 34 },
  read: { width: 34, height: 34, alignItems: 'center', justifyContent: 'center' },
});
