import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import EmptyContent from '@/components/loading/EmptyContent';
import { Text } from '@/components/text/Text';

import { RecommendedWords } from './RecommendedWords';

type NothingFoundProps = ComponentProps<typeof RecommendedWords> & {
  keyword: string;
  /** Why the search failed: shown instead of "nothing found". */
  failure?: string | false;
};

/** The message for a search without results, with other words to try. */
export const NothingFound = ({ keyword, failure, style, ...words }: NothingFoundProps) => (
  <EmptyContent
    message={
      failure || (
        <>
          <Text style={styles.keyword}>{keyword}</Text>에 대한 검색 결과가 없습니다.
        </>
      )
    }
    subContent={<RecommendedWords {...words} style={[styles.words, style]} />}
    style={styles.block}
  />
);

const styles = StyleSheet.create({
  block: { alignSelf: 'stretch' },
  keyword: { fontWeight: 'bold' },
  words: { alignSelf: 'stretch' },
});
