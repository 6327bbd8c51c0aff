import useAsyncStorage from '@/store/useAsyncStorage';

/** The words searched for last, the newest first, each once. The device keeps them under this key, whoever is signed in. */
export function useRecentWords(key: string, limit: number) {
  const [words, setWords] = useAsyncStorage<string[]>(key, []);
  return {
    words,
    remember: (word: string) =>
      setWords((before) => [word, ...before.filter((other) => other !== word)].slice(0, limit)),
    clear: () => setWords([]),
  };
}
