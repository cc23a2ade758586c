// The app outlives a program error in a saga. A test must not.
const mockLogFault = jest.fn();
jest.mock('@/platform/faultLog', () => ({ logFault: mockLogFault }));

afterEach(() => {
  const [fault] = mockLogFault.mock.calls.flat();
  mockLogFault.mockClear();
  if (fault) throw fault;
});
