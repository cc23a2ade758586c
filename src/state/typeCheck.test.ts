import { sliceReducer } from './sliceReducer';
import { ask, read } from './workers';

// It is the type check that fails here, once one of the marked lines compiles.

test('a worker knows what it asks and what it is told', () => {
  const lengthOf = async (text: string) => text.length;
  function* worker() {
    // @ts-expect-error
    yield* ask(lengthOf, 5);
    // @ts-expect-error
    const length: string = yield* ask(lengthOf, 'five');
    // @ts-expect-error
    const username: number = yield* read((state) => state.user.username);
    return [length, username];
  }
  expect(worker().next().done).toBe(false);
});

test('a handler has to name its payload', () => {
  const reducer = sliceReducer(
    { count: 0 },
    {
      NAMED: (_, { count }: { count: number }) => ({ count }),
      // @ts-expect-error
      UNNAMED: (_, count) => ({ count }),
      // @ts-expect-error
      TAKEN_APART: (_, { count }) => ({ count }),
    },
    { lasts: 'app' },
  );
  expect(reducer(undefined, { type: 'NAMED', payload: { count: 2 } })).toEqual({ count: 2 });
});
