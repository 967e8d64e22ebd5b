// Of several questions, only the one asked last counts, in whatever order their answers come:
//   const newest = createNewest();
//   const answer = await newest.of(search(text));
//   if (!answer) return;

export type Newest = ReturnType<typeof createNewest>;

export function createNewest() {
  let newest: unknown;
  return {
    /** The answer; nothing when something else has been asked meanwhile, or `drop` was called. */
    async of<Answer>(asked: Promise<Answer>): Promise<Answer | undefined> {
      newest = asked;
      const answer = await asked;
      return newest === asked ? answer : undefined;
    },
    /** Nobody waits for an answer any more. */
    drop(): void {
      newest = undefined;
    },
  };
}
