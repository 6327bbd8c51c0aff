import { messageOf } from '@/api/message';
import { deleteUserAddression } from '@/api/mypage';
import { ViewMode } from '@/base/constants';
import { emit } from '@/base/eventBus';
import { YesNo } from '@/base/utils';
import Button from '@/components/controls/Button';
import { OwnEntries } from '@/components/list/OwnEntries';
import { useDeleteMode } from '@/components/list/useDeleteMode';
import { showBottomNotice } from '@/components/overlays/questions';
import { whileBusy } from '@/components/overlays/whileBusy';
import { useGuardedPress } from '@/components/pressing/useGuardedPress';
import { useGoBack, useNavigation, useParams } from '@/navigation/navigation';

import { AddressCard } from './AddressCard';
import { useSavedAddresses, type AddressEntry } from './useSavedAddresses';

const texts = {
  own: '주소 정보',
  question: '삭제할 주소를 선택해주세요.',
  remove: '주소 삭제',
  add: '주소 추가',
  empty: '등록된 주소정보가 없습니다.',
  failure: '주소를 불러오지 못했습니다.',
};

/** A member's saved addresses. Another screen can open the list to let her choose one. */
export default function AddressManagement() {
  const navigation = useNavigation();
  const goBack = useGoBack();
  const { mode: startMode = ViewMode.NORMAL, selectedAddress, onChosen } = useParams<'AddressManagement'>();
  const { query, entries, choose, mark, forget } = useSavedAddresses(selectedAddress?.adresNo);
  const deleteMode = useDeleteMode();
  const { isDeleting, startDeleting, stopDeleting } = deleteMode;

  const isChoosing = startMode === ViewMode.SELECT;
  const chosen = entries.find(({ selected }) => selected);
  const marked = entries.find(({ deleteSelected }) => deleteSelected);

  const openDeleteMode = () => {
    mark(undefined);
    startDeleting();
  };

  const openEditor = (params: { mode: 'REGISTER' | 'MODIFY'; address: Partial<AddressEntry> }) =>
    navigation.navigate('AddressRegisterNModify', params);
  const add = () => {
    // Only a loaded list counts: one that failed to load may hold a representative address.
    const isFirst = query.data?.length === 0;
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
    if (onChosen) emit(onChosen, chosen);
    goBack();
  });

  const pressOf = ({ adresNo }: AddressEntry) =>
    isDeleting ? () => mark(adresNo) : isChoosing ? () => choose(adresNo) : undefined;
  return (
    <OwnEntries
      query={query}
      mode={deleteMode}
      texts={texts}
      isChoice={isDeleting || isChoosing}
      onRemove={entries.some(({ reprsntAt }) => !YesNo(reprsntAt)) ? openDeleteMode : undefined}
      onAdd={add}
      footer={
        isDeleting ? (
          <Button label="삭제" isBottom disabled={!marked} onPress={submitDelete} />
        ) : (
          isChoosing && <Button label="선택" isBottom disabled={!chosen} onPress={submitChoice} />
        )
      }
    >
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
    </OwnEntries>
  );
}
