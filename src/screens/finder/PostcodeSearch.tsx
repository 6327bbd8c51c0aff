import { PostcodeConfig } from '@/base/settings';
import { WebPage } from '@/components/web/WebPage';
import type { PostcodeResult } from '@/navigation/routes';

import { postcodePage, type PostcodeOptions } from './postcodePage';

type PostcodeSearchProps = {
  options?: PostcodeOptions;
  onSelected: (result: PostcodeResult) => void;
  /** The page posted something else. */
  onError?: (error: unknown) => void;
};

function read(text: string): PostcodeResult {
  const result: Partial<PostcodeResult> | null = JSON.parse(text);
  if (typeof result?.address !== 'string') throw new TypeError('Not an address');
  return result as PostcodeResult;
}

/** The postcode service's search page, over the whole area that it is given. */
export function PostcodeSearch({ options = {}, onSelected, onError }: PostcodeSearchProps) {
  const hear = (text: string) => {
    let result;
    try {
      result = read(text);
    } catch (error) {
      onError?.(error);
      return;
    }
    onSelected(result);
  };
  return <WebPage source={{ html: postcodePage(options), baseUrl: PostcodeConfig.site }} onMessage={hear} />;
}
