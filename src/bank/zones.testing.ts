/** Comes with the test environment. */
declare const setTimeZone: (zone?: string) => void;

const zones = ['Asia/Tehran', 'Asia/Kolkata', 'America/Los_Angeles', 'Pacific/Auckland', 'UTC'];

/** The same tests on phones around the world. */
export const onPhonesEverywhere = (tests: () => void) =>
  describe.each(zones)('on a phone in %s', (zone) => {
    beforeAll(() => setTimeZone(zone));
    afterAll(() => setTimeZone());
    tests();
  });
