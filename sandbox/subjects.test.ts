/*
 * Checks the joined list of routes for any that an earlier route with the same method already
 * matches.
 */
import * as subjects from './subjects';

const routes = Object.values(subjects).flat();

/** `:name` stands for any one step of a path. */
const covers = (pattern: string, path: string) => {
  const [wanted, steps] = [pattern.split('/'), path.split('/')];
  return (
    wanted.length === steps.length && wanted.every((step, at) => step.startsWith(':') || step === steps[at])
  );
};

test('no answer is hidden by an earlier one for the same request', () => {
  // With "a/:id" first, a later "a/b" is reported; in the opposite order both pass.
  const hidden = routes.filter(({ method, path }, index) =>
    routes.slice(0, index).some((earlier) => earlier.method === method && covers(earlier.path, path)),
  );
  expect(hidden.map(({ method, path }) => `${method} ${path}`)).toEqual([]);
});
