import type { ReactElement, ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import Button from '@/components/controls/Button';
import { RadioMark } from '@/components/controls/Radio';
import { colors } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { WithFooter } from '@/components/scrolling/WithFooter';

import { PagedList } from './PagedList';
import type { PagedQuery } from './usePagedQuery';

type ChooserListProps<Entry> = {
  list: PagedQuery<Entry>;
  header: ReactElement;
  empty?: string;
  chosen: Entry | undefined;
  onChoose: (entry: Entry) => void;
  renderEntry: (entry: Entry) => ReactNode;
  label: string;
  onNext: (chosen: Entry) => void;
};

/** A page on which the parent chooses one of many rows; the button below continues with it. */
export function ChooserList<Entry>({
  list,
  header,
  empty = '검색 결과가 없습니다.',
  chosen,
  onChoose,
  renderEntry,
  label,
  onNext,
}: ChooserListProps<Entry>) {
  const { keyOf } = list;
  return (
    <WithFooter footer={<Button isBottom label={label} disabled={!chosen} onPress={() => chosen && onNext(chosen)} />}>
      <PagedList
        list={list}
        header={header}
        empty={empty}
        topButton={false}
        contentStyle={styles.content}
        renderItem={(entry) => {
          const isChosen = chosen !== undefined && keyOf(chosen) === keyOf(entry);
          return (
            <Touchable
              role="radio"
              aria-checked={isChosen}
              style={[styles.row, isChosen && styles.chosen]}
              onPress={() => onChoose(entry)}
            >
              <RadioMark checked={isChosen} />
              {renderEntry(entry)}
            </Touchable>
          );
        }}
      />
    </WithFooter>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingBottom: 20 },
  row: {
    flexDirection: 'row',
    minHeight: 84,
    alignItems: 'center',
    marginBottom: 10,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: colors.grayD,
    borderRadius: 6,
  },
  chosen: { borderColor: colors.main },
});
