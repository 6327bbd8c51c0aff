import { ScrollView } from '@/components/scrolling/ScrollView';

import { ReviewTag } from './ReviewTag';

type ReviewTagsProps = {
  tags: readonly { codeId: string }[];
  /** How far the row reaches into the margins of what holds it. */
  margin?: number;
};

/** What a parent says of a class, in a row that scrolls sideways: by a finger, or by keys once it has the focus. */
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
