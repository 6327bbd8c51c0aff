import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { messageOf } from '@/api/message';
import { deleteUserChildren } from '@/api/mypage';
import type { ChildRecord } from '@/api/types';
import { ViewMode } from '@/base/constants';
import { YesNo } from '@/base/utils';
import { AddButton } from '@/components/AddButton';
import Button from '@/components/Button';
import EmptyContent from '@/components/EmptyContent';
import { showBottomNotice } from '@/components/overlays/questions';
import Toast from '@/components/overlays/Toast';
import { ScrollView } from '@/components/ScrollView';
import { Text } from '@/components/Text';
import AppTheme, { colors, textSize } from '@/components/theme';
import { Touchable } from '@/components/Touchable';
import { Trouble } from '@/components/Trouble';
import { useDeleteMode } from '@/components/useDeleteMode';
import { useGuardedPress } from '@/components/useGuardedPress';
import { useMembersScreen } from '@/components/useMembersScreen';
import { useRefreshing } from '@/components/useRefreshing';
import { useNavigation } from '@/navigation/navigation';
import type { RouteParams } from '@/navigation/routes';
import { RefreshControl } from '@/platform/RefreshControl';
import { useAppSelector } from '@/store/hooks';

import { lineOf } from './childForm';
import ChildrenCard from './ChildrenCard';
import { useChildren } from './useChildren';

export { ChildrenQueryKey } from '@/api/mypage';

/** A child without a current class. */
const canGo = ({ deleteAt }: ChildRecord) => deleteAt === true || YesNo(deleteAt);

const tellWhyNot = () => Toast.show('현재 수강 내역이 있는 자녀는 삭제할 수 없으며, 수정만 가능합니다.');

/** The member's children. */
export default function ChildrenManagement() {
  const navigation = useNavigation();
  useMembersScreen();
  const info = useAppSelector((state) => state.user.info);
  const { data, isError, isFetching, refetch } = useChildren();
  const children = data ?? [];
  const pull = useRefreshing(refetch);
  const { list, isDeleting, startDeleting, stopDeleting } = useDeleteMode();
  const [chosenNo, choose] = useState<number>();
  const chosen = children.find(({ chldrnNo }) => chldrnNo === chosenNo);

  const markOne = () => {
    choose(undefined);
    startDeleting();
  };

  const openForm = useGuardedPress((params: RouteParams['ChildrenRegisterNModify']) =>
    navigation.navigate('ChildrenRegisterNModify', params),
  );
  const submitDelete = useGuardedPress(async () => {
    if (!chosen) return;
    if (!canGo(chosen)) return tellWhyNot();
    try {
      await deleteUserChildren(chosen.chldrnNo);
    } catch (failure) {
      return showBottomNotice(messageOf(failure));
    }
    stopDeleting();
    await refetch();
  });

  return (
    <View style={styles.screen}>
      <ScrollView
        ref={list}
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl {...pull} enabled={!isDeleting} />}
      >
        {isDeleting ? (
          <Text style={styles.greeting}>{'삭제할 자녀정보를 선택해주세요\u200b.'}</Text>
        ) : (
          <>
            <Text style={styles.greeting}>
              <Text style={AppTheme.bold}>{info.mberNcnm || info.mberNm || info.mberId || ''}</Text>님의 자녀
              정보입니다.
            </Text>
            {children.length > 0 && (
              <Touchable hitSlop={12} onPress={markOne} style={styles.link}>
                <Text style={styles.linkText}>자녀정보 삭제</Text>
              </Touchable>
            )}
          </>
        )}
        <View role={isDeleting ? 'radiogroup' : undefined} style={styles.cards}>
          {children.map((child) => (
            <ChildrenCard
              key={child.chldrnNo}
              info={child}
              line={lineOf(child)}
              active={isDeleting && child === chosen}
              onPress={isDeleting ? () => (canGo(child) ? choose(child.chldrnNo) : tellWhyNot()) : undefined}
              onModify={isDeleting ? undefined : () => openForm({ mode: ViewMode.MODIFY, children: child })}
            />
          ))}
        </View>
        {!data && isFetching && <ActivityIndicator size="large" color={colors.main} style={styles.empty} />}
        {!data && isError && !isFetching && (
          <Trouble isPart message="자녀 정보를 불러오지 못했습니다." onTryAgain={() => void refetch()} />
        )}
        {data?.length === 0 && <EmptyContent message="등록된 자녀정보가 없습니다." style={styles.empty} />}
        {!isDeleting && <AddButton label="자녀정보 추가" onPress={() => openForm({ mode: ViewMode.REGISTER })} />}
      </ScrollView>
      {isDeleting && <Button label="삭제" isBottom disabled={!chosen} onPress={submitDelete} />}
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
