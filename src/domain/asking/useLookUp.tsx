import { useEffect, useRef } from 'react';
import { FullScreenLoading } from '@/commons/ktv/FullScreenLoading';
import { useAsking } from '@/commons/ktv/useAsking';
import { textOf } from '@/state/askBank';
import { useAppNavigation } from '@/state/navigation';

/**
 * What a page asks the bank before it goes on: one question at a time. `form` is all that goes on with the
 * answer: a change drops the question, so that nothing leads on that the page no longer shows. So does leaving.
 * The page draws `dialog`, which holds it during the wait and lets the customer give the question up.
 */
export function useLookUp(form?: unknown) {
  const navigation = useAppNavigation();
  const asking = useAsking();

  const drop = useRef<() => void>(undefined);
  const subject = JSON.stringify(form);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a question ends with what it was about
  useEffect(() => () => drop.current?.(), [subject]);

  /** Shows another failure of the page in the same dialog. */
  const fail = (reason: unknown) => asking.fail(textOf(reason));

  const run = <Found,>(find: () => Promise<Found>, onFound: (found: Found) => void) =>
    asking.run(async () => {
      let isDropped = false;
      const dropped = new Promise<void>((resolve) => {
        drop.current = () => {
          isDropped = true;
          resolve();
        };
      });
      const isWanted = () => !isDropped && navigation.isFocused();
      async function ask() {
        try {
          const found = await find();
          if (isWanted()) onFound(found);
        } catch (failure) {
          const text = textOf(failure);
          if (isWanted()) asking.fail(text);
        }
      }
      await Promise.race([ask(), dropped]);
    });

  return {
    run,
    fail,
    isLoading: asking.isBusy,
    dialog: (
      <>
        <FullScreenLoading loading={asking.isBusy} onBack={() => drop.current?.()} />
        {asking.dialog}
      </>
    ),
    /** In place of `dialog`, for a page that shows the wait by itself. */
    failureDialog: asking.dialog,
  };
}
