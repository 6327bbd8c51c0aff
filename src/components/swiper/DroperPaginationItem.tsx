import type { DotProps } from './dots';
import SidePaginiationDot from './SidePaginiationDot';

/** @public */
export { DEFAULT_DOT_PADDING, DEFAULT_DOT_SIZE } from './SidePaginiationDot';

/** The stretching pill for screens that run a carousel of their own. */
export default function DroperPaginationItem(props: DotProps) {
  return <SidePaginiationDot {...props} />;
}
