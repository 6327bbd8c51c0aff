import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { messageOf } from '@/api/message';
import { setUserAddress } from '@/api/mypage';
import { emit } from '@/base/eventBus';
import Button from '@/components/controls/Button';
import { FormPage } from '@/components/forms/FormPage';
import Input from '@/components/forms/Input';
import { FocusAwareStatusBar } from '@/components/header/FocusAwareStatusBar';
import { QueryView } from '@/components/loading/QueryView';
import { colors, textSize } from '@/components/look/theme';
import Toast from '@/components/overlays/Toast';
import { useGuardedPress } from '@/components/pressing/useGuardedPress';
import type { PageHandle } from '@/components/scrolling/useScrollToPart';
import { Text } from '@/components/text/Text';
import { useGoBack, useParams } from '@/navigation/navigation';
import { setStandardAddress } from '@/store/findYelu';
import { useAppDispatch } from '@/store/hooks';

import { GUEST_ADDRESS_NO, needsSaving } from './addressChoice';
import { AddressSources } from './AddressSources';
import { FindYeluAddressList } from './FindYeluAddressList';
import { toStandard } from './standardAddress';
import { useAddressChoice } from './useAddressChoice';
import { useAddressSources } from './useAddressSources';

/** Chooses the address around which places and teachers are shown. */
export default function FindYelu() {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const { selectedAddress, onChosen } = useParams<'FindYelu'>();
  const page = useRef<PageHandle>(null);
  /** The parent has found a new address here, which isn't in the list. */
  const [isFound, setIsFound] = useState(false);
  const [detail, setDetail] = useState('');
  const { isLogin, saved, own, entries, chosen, choose, remember } = useAddressChoice(selectedAddress, isFound);
  const sources = useAddressSources({
    onFound: (address) => {
      if (address.adres1 !== chosen?.adres1) setDetail(''); // it belongs to the address before
      choose(address);
      setIsFound(true);
    },
    onUnknown: Toast.show,
  });

  const confirm = useGuardedPress(() => {
    if (!chosen) return;
    const address = toStandard({ ...chosen, adres2: chosen.adres2 || detail });
    if (!isLogin) remember({ ...address, adresNo: GUEST_ADDRESS_NO });
    else if (needsSaving(address, saved)) {
      // Only a loaded list counts: one that failed to load may hold a representative address.
      const reprsntAt = saved?.length === 0 ? 'Y' : 'N';
      // Not awaited: the map can use the address even if saving it fails.
      setUserAddress({ ...address, reprsntAt }).catch((failure: unknown) =>
        Toast.show(messageOf(failure, '주소를 저장하지 못했습니다.')),
      );
    }
    dispatch(setStandardAddress(address));
    if (onChosen) emit(onChosen, address);
    goBack();
  });

  return (
    <FormPage
      ref={page}
      flush
      footer={
        <View style={styles.bar}>
          <Button label="확인" isBottom disabled={!chosen} onPress={confirm} />
        </View>
      }
    >
      <FocusAwareStatusBar barStyle="dark-content" />
      <AddressSources title="주소찾기" {...sources} />
      {isFound ? (
        <View style={styles.found}>
          <Text style={styles.address}>{chosen?.adres1}</Text>
          <Input placeholder="상세주소를 입력해주세요 (선택)" value={detail} onChangeText={setDetail} />
        </View>
      ) : (
        <>
          <FindYeluAddressList
            isLogin={isLogin}
            datas={entries}
            selectedAddress={chosen}
            onSelect={choose}
            scrollTo={(card) => page.current?.scrollTo(card)}
          />
          {isLogin && !saved && (
            <QueryView isPart query={own} failure="주소를 불러오지 못했습니다.">
              {() => null}
            </QueryView>
          )}
        </>
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  found: { padding: 20, rowGap: 12 },
  address: { ...textSize.large, color: colors.black },
  bar: { backgroundColor: colors.white, boxShadow: '0 -2px 10px rgba(0, 0, 0, .1)' },
});
