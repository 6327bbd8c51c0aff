import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getRecommendCodeList, setRecommendCode } from '@/api/mypage';
import Button from '@/components/controls/Button';
import { FormPage } from '@/components/forms/FormPage';
import AppTheme, { colors } from '@/components/look/theme';
import { askQuestion, showFailure } from '@/components/overlays/questions';
import Toast from '@/components/overlays/Toast';
import { whileBusy } from '@/components/overlays/whileBusy';
import { useGuardedPress } from '@/components/pressing/useGuardedPress';
import { Text } from '@/components/text/Text';
import { TextInput } from '@/components/text/TextInput';

/** Registers the friends who recommended the application, by their codes. */
export default function RecommendCodeSave() {
  const { data: registered = [] } = useQuery({
    queryKey: ['recommendCodeList'],
    queryFn: getRecommendCodeList,
  });
  const [code, setCode] = useState('');
  const [focused, setFocused] = useState(false);

  const register = useGuardedPress(async () => {
    if (!code || !(await askQuestion('등록하시겠습니까?'))) return;
    try {
      await whileBusy(setRecommendCode({ recommendCode: code }));
    } catch (failure) {
      return showFailure(failure, '오류가 발생했습니다.');
    }
    Toast.show('추천 코드가 등록되었습니다.');
    setCode('');
  });

  return (
    <FormPage footer={<Button label="등록" onPress={register} isBottom />}>
      <TextInput
        aria-label="추천 코드"
        placeholder="숫자만 입력해 주세요."
        value={code}
        onChangeText={setCode}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[AppTheme.h2n, AppTheme.inputWrap, styles.field, focused && AppTheme.inputFocus]}
      />
      <Text style={AppTheme.inputDec}>* 추천 코드는 10개까지만 등록됩니다.</Text>
      {registered.length > 0 && (
        <View style={AppTheme.mT40}>
          <Text role="heading" style={[AppTheme.h1, AppTheme.mB10]}>
            등록내역
          </Text>
          {registered.map(({ recomendMberNo, recomendMberNcnm }) => (
            <View key={recomendMberNo} style={styles.row}>
              <Text numberOfLines={1} style={[AppTheme.h2n, AppTheme.flex1]}>
                {recomendMberNcnm}
              </Text>
              <Text numberOfLines={1} style={[AppTheme.h2n, AppTheme.textGray8]}>
                {recomendMberNo}
              </Text>
            </View>
          ))}
        </View>
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  field: { textAlign: 'center' },
  row: {
    flexDirection: 'row',
    gap: 20,
    paddingVertical: 15,
    borderBottomWidth: 1,
    borderBottomColor: colors.grayF,
  },
});
