import { ScrollView } from '@/components/scrolling/ScrollView';

import { ReviewTag } from './ReviewTag';

type ReviewTagsProps = {
  tags: readonly { codeId: string }[];
  /** The side padding of the view around the row, over which the tags scroll. */
  margin?: number;
};

/** The tags of a review in a row that scrolls sideways, also by the arrow keys once it has the focus. */
export function ReviewTags({ tags, margin = 0 }: ReviewTagsProps) {
  if (tags.length === 0) return null;
  return (
    <ScrollView
      horizontal
      tabIndex={0}
      showsHorizontalScrollIndicator={false}
      style={{ flexGrow: 0, marginHorizontal: -margin }}
      contentContainerStyle={{ columnGap: 6, paddingHorizontal: margin }}
    >
      {tags.map(({ codeId }, index) => (
        <ReviewTag key={`${codeId}/${index}`} codeId={codeId} />
      ))}
    </ScrollView>
  );
}
