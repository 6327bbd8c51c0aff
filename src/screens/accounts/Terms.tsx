import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { getTermsList } from '@/api/auth';
import { retryUntilLoaded } from '@/api/queryClient';
import type { TermsAnswer, TermsRecord } from '@/api/types';
import { YesNo } from '@/base/utils';
import Button, { ButtonType } from '@/components/controls/Button';
import { TermRow } from '@/components/forms/TermRow';
import { Images } from '@/components/look/images';

export type CheckedTerms = TermsRecord & { checked?: boolean };

type TermsProps = {
  wrapStyle?: StyleProp<ViewStyle>;
  /** Gets the whole list after every press. */
  onPressTerms: (terms: CheckedTerms[]) => void;
};

/** The terms of joining, to be agreed to one by one or all at once. */
export default function Terms({ wrapStyle, onPressTerms }: TermsProps) {
  const { data, refetch } = useQuery({
    queryKey: ['JoinTerms'],
    queryFn: getTermsList,
    refetchOnWindowFocus: false,
    refetchInterval: retryUntilLoaded,
  });
  const [agreed, setAgreed] = useState<number[]>([]);
  const list = [...(data ?? [])].sort((one, other) => one.sortOrdr - other.sortOrdr);
  const isAgreed = ({ agreeManageNo }: TermsRecord) => agreed.includes(agreeManageNo);
  const allAgreed = list.length > 0 && list.every(isAgreed);

  const agree = (numbers: number[]) => {
    setAgreed(numbers);
    onPressTerms(list.map((term) => ({ ...term, checked: numbers.includes(term.agreeManageNo) })));
  };
  const agreeToAll = () => {
    if (list.length === 0) void refetch();
    agree(list.map((term) => term.agreeManageNo));
  };

  return (
    <View style={wrapStyle}>
      <Button
        label="모든 약관 동의"
        type={allAgreed ? ButtonType.activatedBlue : ButtonType.disable}
        onPress={agreeToAll}
        prevComponent={
          <Image
            source={allAgreed ? Images.ic_check_10 : Images.check_off}
            style={[Images.size.check_off, styles.tick]}
          />
        }
      />
      {list.map((term) => {
        const checked = isAgreed(term);
        return (
          <TermRow
            key={term.agreeManageNo}
            term={term}
            checked={checked}
            onPress={() =>
              agree(checked ? agreed.filter((no) => no !== term.agreeManageNo) : [...agreed, term.agreeManageNo])
            }
          />
        );
      })}
    </View>
  );
}

/** The message about a missing consent, if there is one. The list is empty until the first press. */
export function termsFault(terms: CheckedTerms[]) {
  if (terms.length === 0) return '약관에 동의해주세요';
  return terms.some((term) => YesNo(term.essntlAt) && !term.checked) ? '필수약관에 동의해주세요' : undefined;
}

/** The consents as the request to join sends them. */
export const termsAnswers = (terms: CheckedTerms[]): TermsAnswer[] =>
  terms.map(({ agreeManageNo, checked }) => ({ agreeManageNo, agreeAt: checked ? 'Y' : 'N' }));

const styles = StyleSheet.create({
  tick: { marginRight: 10 },
});
