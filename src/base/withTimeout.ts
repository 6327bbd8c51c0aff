/** Resolves with the result of the work, or with undefined after `timeout` milliseconds. */
export async function withTimeout<Result>(work: Promise<Result>, timeout: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<undefined>((resolve) => {
    timer = setTimeout(resolve, timeout, undefined);
  });
  try {
    return await Promise.race([work, late]);
  } finally {
    clearTimeout(timer);
  }
}
