import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { messageOf } from '@/api/message';
import { deleteUserAddression } from '@/api/mypage';
import { ViewMode } from '@/base/constants';
import { emit, useEventEmitter } from '@/base/eventBus';
import { YesNo } from '@/base/utils';
import { AddButton } from '@/components/AddButton';
import Button from '@/components/Button';
import EmptyContent from '@/components/EmptyContent';
import { showBottomNotice } from '@/components/overlays/questions';
import { whileBusy } from '@/components/overlays/whileBusy';
import { ScrollView } from '@/components/ScrollView';
import { Text } from '@/components/Text';
import AppTheme, { colors, textSize } from '@/components/theme';
import { Touchable } from '@/components/Touchable';
import { Trouble } from '@/components/Trouble';
import { useDeleteMode } from '@/components/useDeleteMode';
import { useGuardedPress } from '@/components/useGuardedPress';
import { useGoBack, useNavigation, useRoute } from '@/navigation/navigation';
import { RefreshControl } from '@/platform/RefreshControl';
import { useAppSelector } from '@/store/hooks';

import { AddressCard } from './AddressCard';
import { AddressAddFinished, AddressManagementSelectedEvent } from './events';
import { useSavedAddresses, type AddressEntry } from './useSavedAddresses';

export { AddressManagementSelectedEvent } from './events';

/** A member's saved addresses; another screen may have one of them chosen. */
export default function AddressManagement() {
  const navigation = useNavigation();
  const goBack = useGoBack();
  const { mode: startMode = ViewMode.NORMAL, selectedAddress } = useRoute<'AddressManagement'>().params ?? {};
  const info = useAppSelector((state) => state.user.info);
  const { entries, state, choose, mark, pull, reload, forget } = useSavedAddresses(selectedAddress?.adresNo);
  const { list, isDeleting, startDeleting, stopDeleting } = useDeleteMode();
  useEventEmitter(AddressAddFinished, reload);

  const isChoosing = startMode === ViewMode.SELECT;
  const chosen = entries.find(({ selected }) => selected);
  const marked = entries.find(({ deleteSelected }) => deleteSelected);

  const markOne = () => {
    mark(undefined);
    startDeleting();
  };

  const openEditor = (params: { mode: 'REGISTER' | 'MODIFY'; address: Partial<AddressEntry> }) =>
    navigation.navigate('AddressRegisterNModify', params);
  const add = () => {
    // A list that couldn't be loaded may hold a representative address.
    const isFirst = state === 'ready' && entries.length === 0;
    openEditor({ mode: ViewMode.REGISTER, address: { reprsntAt: isFirst ? 'Y' : 'N' } });
  };
  const submitDelete = useGuardedPress(async () => {
    if (!marked) return;
    if (YesNo(marked.reprsntAt)) return showBottomNotice('대표주소는 삭제할 수 없습니다.');
    try {
      await whileBusy(deleteUserAddression(marked));
    } catch (failure) {
      return showBottomNotice(messageOf(failure));
    }
    stopDeleting();
    forget(marked.adresNo);
  });
  const submitChoice = useGuardedPress(() => {
    if (!chosen) return;
    emit(AddressManagementSelectedEvent, chosen);
    goBack();
  });

  const pressOf = ({ adresNo }: AddressEntry) =>
    isDeleting ? () => mark(adresNo) : isChoosing ? () => choose(adresNo) : undefined;
  return (
    <View style={styles.screen}>
      <ScrollView
        ref={list}
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl {...pull} enabled={!isDeleting} />}
      >
        {isDeleting ? (
          <Text style={styles.greeting}>삭제할 주소를 선택해주세요.</Text>
        ) : (
          <>
            <Text style={styles.greeting}>
              <Text style={AppTheme.bold}>{info.mberNcnm || info.mberNm || info.mberId || ''}</Text>님의 주소
              정보입니다.
            </Text>
            {entries.some(({ reprsntAt }) => !YesNo(reprsntAt)) && (
              <Touchable hitSlop={{ top: 12, bottom: 12, left: 12, right: 12 }} onPress={markOne} style={styles.link}>
                <Text style={styles.linkText}>주소 삭제</Text>
              </Touchable>
            )}
          </>
        )}
        <View role={isDeleting || isChoosing ? 'radiogroup' : undefined} style={styles.cards}>
          {entries.map((entry) => (
            <AddressCard
              key={entry.adresNo}
              address={entry}
              active={isDeleting ? entry.deleteSelected : isChoosing && entry.selected}
              locked={isDeleting && YesNo(entry.reprsntAt)}
              onPress={pressOf(entry)}
              onModify={isDeleting ? undefined : () => openEditor({ mode: ViewMode.MODIFY, address: entry })}
            />
          ))}
        </View>
        {state === 'loading' && <ActivityIndicator size="large" color={colors.main} style={styles.empty} />}
        {state === 'ready' && entries.length === 0 && (
          <EmptyContent message="등록된 주소정보가 없습니다." style={styles.empty} />
        )}
        {state === 'failed' && <Trouble isPart message="주소를 불러오지 못했습니다." onTryAgain={reload} />}
        {!isDeleting && <AddButton label="주소 추가" onPress={add} />}
      </ScrollView>
      {isDeleting && <Button label="삭제" isBottom disabled={!marked} onPress={submitDelete} />}
      {!isDeleting && isChoosing && <Button label="선택" isBottom disabled={!chosen} onPress={submitChoice} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { padding: 20, paddingBottom: 40 },
  greeting: { fontSize: 18, lineHeight: 28, color: colors.black },
  link: { alignSelf: 'flex-end', marginTop: 12 },
  linkText: { ...textSize.body, color: colors.gray8, textDecorationLine: 'underline' },
  cards: { gap: 12, marginTop: 16, marginBottom: 20 },
  empty: { marginVertical: 40 },
});
