/** Waits for an answer for so many ms. Then `late` says what becomes of it: without one, it fails. */
export async function withTimeLimit<Answer>(
  ms: number,
  answer: Promise<Answer>,
  late = (): Answer => {
    throw new Error('The answer takes too long');
  },
): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<void>((resolve) => {
    timer = setTimeout(resolve, ms);
  });
  try {
    return await Promise.race([answer, end.then(late)]);
  } finally {
    clearTimeout(timer);
  }
}
