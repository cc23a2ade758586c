/*
 * Checks that no action type string occurs twice, among both the constants and the types built
 * while the root reducer loads, which a mocked `createReduxConstant` records.
 */
import '@/store/rootReducer';
import * as used from './actionTypes';
import * as retired from './retiredActionTypes';

jest.mock('./createReduxConstant', () => {
  const made: string[] = [];
  const createReduxConstant = (prefix: string) => (name: string) => {
    made.push(`${prefix}/${name}`);
    return made.at(-1);
  };
  return { made, createReduxConstant };
});

const older = Object.values({ ...used, ...retired });

test('no two actions of the app share a type', () => {
  const newer: string[] = jest.requireMock('./createReduxConstant').made;
  // Proves that the mock has recorded something: with an empty `made` the check below would cover
  // the older types alone.
  expect(newer).toContain('LANGUAGE/CHANGE_LANGUAGE');
  const types = [...older, ...newer];
  expect(types.filter((type, i) => types.indexOf(type) !== i)).toEqual([]);
});

test('two types keep the blank that belongs to them', () => {
  expect(older.filter((type) => type.includes(' '))).toEqual([
    'REQUEST_CHEQUE_SCREEN/ CLEAR_SELECTED_BRANCH',
    'REQUEST_CHEQUE_SCREEN/ SET_REQUEST_CHEQUE_DATA',
  ]);
});
