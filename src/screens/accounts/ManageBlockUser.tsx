import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import { screenMessageOf } from '@/api/message';
import { getBlockMemberList, setUnBlockMember, type BlockedMemberRecord } from '@/api/mypage';
import { invalidate } from '@/api/queries';
import { List } from '@/components/list/List';
import EmptyContent from '@/components/loading/EmptyContent';
import { QueryView } from '@/components/loading/QueryView';
import AppTheme, { colors } from '@/components/look/theme';
import Toast from '@/components/overlays/Toast';
import { Touchable } from '@/components/pressing/Touchable';
import { useGuardedPress } from '@/components/pressing/useGuardedPress';
import { Hr } from '@/components/settings/Row';
import { Text } from '@/components/text/Text';

/** The members whom this member has blocked in the community. */
export default function ManageBlockUser() {
  const blocked = useQuery({
    queryKey: ['blockMemberList'],
    queryFn: getBlockMemberList,
  });

  return (
    <QueryView query={blocked}>
      {(members) =>
        members.length ? (
          <View style={styles.screen}>
            <List
              data={members}
              keyExtractor={keyOf}
              // The list reuses its rows. The key makes a new one: the old one's button may still be ignoring presses.
              renderItem={({ item, index }) => <BlockedMember key={keyOf(item, index)} member={item} />}
              ItemSeparatorComponent={Hr}
            />
          </View>
        ) : (
          <View style={[styles.screen, AppTheme.center]}>
            <EmptyContent message="차단한 회원이 없습니다." />
          </View>
        )
      }
    </QueryView>
  );
}

const keyOf = ({ trgetMberNo }: BlockedMemberRecord, index: number) => String(trgetMberNo || `?${index}`);

const BlockedMember = ({ member: { mberNcnm, registId, trgetMberNo } }: { member: BlockedMemberRecord }) => {
  const name = mberNcnm ?? registId;
  const unblock = useGuardedPress(async () => {
    if (!trgetMberNo) return;
    try {
      await setUnBlockMember({ trgetMberNo });
    } catch (failure) {
      return Toast.show(screenMessageOf(failure, '차단 해제에 실패했습니다. 관리자에게 문의해주세요.'));
    }
    Toast.show('차단 해제 되었습니다.');
    await invalidate('blocked'); // a second press is ignored until the list has reloaded
  });
  return (
    <View style={styles.row}>
      <Text numberOfLines={1} style={[AppTheme.h2n, AppTheme.flex1]}>
        {name}
      </Text>
      <Touchable aria-label={`${name} 차단 해제`} hitSlop={6} onPress={unblock} style={styles.button}>
        <Text style={[AppTheme.h3, AppTheme.textWhite]}>차단 해제</Text>
      </Touchable>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 15, paddingVertical: 15, paddingHorizontal: 20 },
  button: {
    height: 34,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 17,
    backgroundColor: colors.main,
  },
});
