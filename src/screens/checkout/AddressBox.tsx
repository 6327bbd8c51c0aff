import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { screenMessageOf } from '@/api/message';
import type { AddressRecord } from '@/api/types';
import { YesNo } from '@/base/utils';
import { RepresentativeBadge } from '@/components/addresses/RepresentativeBadge';
import Disclosure from '@/components/controls/Disclosure';
import AppTheme, { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

type AddressBoxProps = {
  address: AddressRecord | undefined;
  state: 'loading' | 'failed' | 'ready';
  /** The error, if the addresses couldn't be loaded. */
  failure: unknown;
  onPress: () => void;
  onTryAgain: () => void;
};

/** The delivery address. A press opens the saved addresses. */
export function AddressBox({ address, state, failure, onPress, onTryAgain }: AddressBoxProps) {
  if (!address && state === 'loading') {
    return <ActivityIndicator aria-label="주소 불러오는 중" color={colors.main} style={styles.loading} />;
  }
  if (!address && state === 'failed') {
    return (
      <Touchable onPress={onTryAgain} style={styles.box}>
        <Text style={[styles.text, AppTheme.flex1]}>
          {screenMessageOf(failure, '주소를 불러오지 못했습니다.')}
          {'\n'}
          <Text style={AppTheme.textMain}>다시 시도</Text>
        </Text>
      </Touchable>
    );
  }
  return (
    <Touchable onPress={onPress} style={styles.box}>
      <View style={styles.texts}>
        {address ? (
          <ChosenAddress address={address} />
        ) : (
          <Text style={styles.text}>등록된 주소가 없습니다.{'\n'}주소를 등록해주세요.</Text>
        )}
      </View>
      <Disclosure />
    </Touchable>
  );
}

function ChosenAddress({
  address: { adresNo, adresNm, adres1, adres2, zipNo, reprsntAt },
}: {
  address: AddressRecord;
}) {
  const representative = YesNo(reprsntAt);
  return (
    <>
      {(!!adresNm || representative) && (
        <View style={styles.title}>
          {!!adresNm && <Text style={[AppTheme.h2, styles.name]}>{adresNm}</Text>}
          {representative && <RepresentativeBadge />}
        </View>
      )}
      <Text style={styles.text}>
        {zipNo ? `[${zipNo}] ` : ''}
        {adres1 ? `${adres1} ` : ''}
        {adres2 ? `${adres2} ` : ''}
      </Text>
      {!adres2 && (
        <Text style={styles.missing}>
          {adresNo ? '주소 관리에서 상세주소를 입력해주세요.' : '상세주소를 입력해주세요.'}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  loading: { height: 90 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 90,
    paddingVertical: 16,
    paddingLeft: 20,
    paddingRight: 10,
    borderWidth: 1,
    borderColor: colors.grayD,
  },
  texts: { flex: 1, gap: 6 },
  title: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 8 },
  name: { flexShrink: 1 },
  text: { ...textSize.large, color: colors.black },
  missing: { fontSize: 13, lineHeight: 18, color: colors.Red },
});
