import { useLayoutEffect, useRef, useState } from 'react';
import { ActivityIndicator, LayoutAnimation, StyleSheet, View } from 'react-native';

import { messageOf } from '@/api/message';
import { deleteUserChildren } from '@/api/mypage';
import type { ChildRecord } from '@/api/types';
import { ViewMode } from '@/base/constants';
import { YesNo } from '@/base/utils';
import Button, { ButtonType } from '@/components/Button';
import EmptyContent from '@/components/EmptyContent';
import { HeaderBackButton } from '@/components/HeaderBackButton';
import { showBottomNotice } from '@/components/overlays/questions';
import Toast from '@/components/overlays/Toast';
import { ScrollView, type ScrollViewHandle } from '@/components/ScrollView';
import Plus from '@/components/settings/Plus';
import { Text } from '@/components/Text';
import AppTheme, { colors, textSize } from '@/components/theme';
import { Touchable } from '@/components/Touchable';
import { Trouble } from '@/components/Trouble';
import { useGuardedPress } from '@/components/useGuardedPress';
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
  const info = useAppSelector((state) => state.user.info);
  const { data, isError, isFetching, refetch } = useChildren();
  const children = data ?? [];
  const pull = useRefreshing(refetch);
  const [isDeleting, setIsDeleting] = useState(false);
  const [chosenNo, choose] = useState<number>();
  const chosen = children.find(({ chldrnNo }) => chldrnNo === chosenNo);
  const list = useRef<ScrollViewHandle>(null);

  const startDeleting = () => {
    choose(undefined);
    LayoutAnimation.easeInEaseOut();
    list.current?.scrollTo({ y: 0, animated: true });
    setIsDeleting(true);
  };
  const stopDeleting = () => {
    LayoutAnimation.easeInEaseOut();
    setIsDeleting(false);
  };
  useLayoutEffect(() => {
    navigation.setOptions({ headerLeft: () => <HeaderBackButton onBack={isDeleting ? stopDeleting : undefined} /> });
  }, [navigation, isDeleting]);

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
              <Touchable hitSlop={12} onPress={startDeleting} style={styles.link}>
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
        {!isDeleting && (
          <Button
            type={ButtonType.outline}
            label="자녀정보 추가"
            nextComponent={<Plus />}
            onPress={() => openForm({ mode: ViewMode.REGISTER })}
            style={styles.add}
          />
        )}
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
  add: { height: 54 },
});
