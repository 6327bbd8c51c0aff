import useAsyncStorage from '@/store/useAsyncStorage';

/** The latest search words, newest first, each once. The device stores them under `key`, whoever is signed in. */
export function useRecentWords(key: string, limit: number) {
  const [words, setWords] = useAsyncStorage<string[]>(key, []);
  return {
    words,
    remember: (word: string) =>
      setWords((before) => [word, ...before.filter((other) => other !== word)].slice(0, limit)),
    clear: () => setWords([]),
  };
}
