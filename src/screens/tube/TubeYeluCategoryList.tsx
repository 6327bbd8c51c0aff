import type { TubeCategoryRecord } from '@/api/tube';
import { ChipRow } from '@/components/list/ChipRow';

/** The first chip. It opens the page with some videos of every category. */
export const allCategory: Partial<TubeCategoryRecord> & { codeNm: string; orderSort: string } = {
  codeId: undefined,
  codeNm: '전체',
  orderSort: '0',
};
export type ChosenCategory = Pick<typeof allCategory, 'codeId' | 'codeNm'>;

type TubeYeluCategoryListProps = {
  selectedCategory: ChosenCategory;
  categoryList?: readonly ChosenCategory[];
  onChangeCategory: (category: ChosenCategory) => void;
};

/** The categories as chips, in a row that scrolls to the selected one. */
export const TubeYeluCategoryList = ({
  selectedCategory,
  categoryList = [],
  onChangeCategory,
}: TubeYeluCategoryListProps) => (
  <ChipRow
    chips={categoryList.map(({ codeId = '', codeNm }) => ({ key: codeId, name: codeNm }))}
    selected={selectedCategory.codeId ?? ''}
    onSelect={(key) => onChangeCategory(categoryList.find(({ codeId = '' }) => codeId === key)!)}
  />
);
