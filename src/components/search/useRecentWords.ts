import type { SearchesKey } from '@/store/signIn';
import useAsyncStorage from '@/store/useAsyncStorage';

/** The words searched for last, the newest first, each once; the device keeps them under this key. */
export function useRecentWords(key: SearchesKey, limit: number) {
  const [words, setWords] = useAsyncStorage<string[]>(key, []);
  return {
    words,
    remember: (word: string) =>
      setWords((before) => [word, ...before.filter((other) => other !== word)].slice(0, limit)),
    clear: () => setWords([]),
  };
}
