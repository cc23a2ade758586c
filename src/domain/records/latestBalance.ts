const latest = new Map<string, Promise<unknown>>();

/**
 * Asks for a balance. Whoever has asked for the same one gets the answer to the last question, and what was asked
 * before the end of an operation is asked again.
 */
export function latestBalance<Said>(name: string, ask: () => Promise<Said>): Promise<Said> {
  const answer = ask();
  const told: Promise<Said> = answer
    .catch(() => {})
    .then(() => {
      const last = latest.get(name) as Promise<Said> | undefined;
      return last === told ? answer : (last ?? latestBalance(name, ask));
    });
  latest.set(name, told);
  return told;
}

/** Called at the end of an operation: no answer that is still to come can be trusted. */
export const distrustBalances = () => latest.clear();
