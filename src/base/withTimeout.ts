/** What the work brings, or nothing when it takes longer than that many milliseconds. */
export async function withTimeout<Result>(work: Promise<Result>, longest: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<undefined>((resolve) => {
    timer = setTimeout(resolve, longest, undefined);
  });
  try {
    return await Promise.race([work, late]);
  } finally {
    clearTimeout(timer);
  }
}
