import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AddButton } from '@/components/controls/AddButton';
import EmptyContent from '@/components/loading/EmptyContent';
import { QueryView, type QueryViewProps } from '@/components/loading/QueryView';
import { useRefreshing } from '@/components/loading/useRefreshing';
import AppTheme, { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { WithFooter } from '@/components/scrolling/WithFooter';
import { Page } from '@/components/scrolling/Page';
import { Text } from '@/components/text/Text';
import { RefreshControl } from '@/platform/RefreshControl';
import { useAppSelector } from '@/store/hooks';
import { getUserInfo } from '@/store/user';

import type { useDeleteMode } from './useDeleteMode';

type OwnEntriesProps = {
  query: QueryViewProps<unknown[]>['query'];
  mode: Pick<ReturnType<typeof useDeleteMode>, 'list' | 'isDeleting'>;
  /** The texts of the page; `own` is part of the greeting. */
  texts: Record<'own' | 'question' | 'remove' | 'add' | 'empty' | 'failure', string>;
  /** Whether one of the entries can be chosen. */
  isChoice: boolean;
  /** Given only if there is an entry to delete. */
  onRemove?: () => void;
  onAdd: () => void;
  children: ReactNode;
  /** Stays at the window's bottom. */
  footer: ReactNode;
};

/** The page of a member's own children or addresses: a card for each, and buttons to add and delete them. */
export function OwnEntries({
  query,
  mode: { list, isDeleting },
  texts,
  isChoice,
  onRemove,
  onAdd,
  children,
  footer,
}: OwnEntriesProps) {
  const { mberNcnm, mberNm, mberId } = useAppSelector(getUserInfo);
  const refreshProps = useRefreshing(query.refetch);
  return (
    <WithFooter footer={footer}>
      <Page
        ref={list}
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl {...refreshProps} enabled={!isDeleting} />}
      >
        {isDeleting ? (
          <Text style={styles.greeting}>{texts.question}</Text>
        ) : (
          <>
            <Text style={styles.greeting}>
              <Text style={AppTheme.bold}>{mberNcnm || mberNm || mberId || ''}</Text>
              {`님의 ${texts.own}입니다.`}
            </Text>
            {onRemove && (
              <Touchable hitSlop={12} onPress={onRemove} style={styles.link}>
                <Text style={styles.linkText}>{texts.remove}</Text>
              </Touchable>
            )}
          </>
        )}
        <QueryView
          isPart
          query={query}
          failure={texts.failure}
          below={!isDeleting && <AddButton label={texts.add} onPress={onAdd} />}
        >
          {({ length }) =>
            length > 0 ? (
              <View role={isChoice ? 'radiogroup' : undefined} style={styles.cards}>
                {children}
              </View>
            ) : (
              <EmptyContent message={texts.empty} style={styles.empty} />
            )
          }
        </QueryView>
      </Page>
    </WithFooter>
  );
}

const styles = StyleSheet.create({
  content: { padding: 20, paddingBottom: 40 },
  greeting: { fontSize: 18, lineHeight: 28, color: colors.black },
  link: { alignSelf: 'flex-end', marginTop: 12 },
  linkText: { ...textSize.body, color: colors.gray8, textDecorationLine: 'underline' },
  cards: { gap: 12, marginTop: 16, marginBottom: 20 },
  empty: { marginVertical: 40 },
});
