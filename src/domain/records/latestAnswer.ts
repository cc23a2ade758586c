const latest = new Map<string, Promise<unknown>>();

/**
 * Asks for what an operation may change, by a name: a balance, the cards. Whoever has asked for the same gets the answer
 * to the last question, and what was asked before the end of an operation is asked again. So it is for reading only.
 */
export function latestAnswer<Said>(name: string, ask: () => Promise<Said>): Promise<Said> {
  const answer = ask();
  const told: Promise<Said> = answer
    .catch(() => {})
    .then(() => {
      const last = latest.get(name) as Promise<Said> | undefined;
      return last === told ? answer : (last ?? latestAnswer(name, ask));
    });
  latest.set(name, told);
  return told;
}

/** Called at the end of an operation: no answer that is still to come can be trusted. */
export const distrustAnswers = () => latest.clear();
