import type { DotProps } from './dots';
import SidePaginiationDot from './SidePaginiationDot';

/** @public */
export { DEFAULT_DOT_PADDING, DEFAULT_DOT_SIZE } from './SidePaginiationDot';

/** A `SidePaginiationDot` for screens with their own carousel. */
export default function DroperPaginationItem(props: DotProps) {
  return <SidePaginiationDot {...props} />;
}
