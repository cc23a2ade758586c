/*
 * Pins down the pure rules: colour conversion, the choice of occasions with its frames, and the
 * order filter.
 */
import type { GiftCardOrder } from '@/api/answers/giftCards';
import { framesOf, toggleCategory } from './design/categories';
import { hexToHsl, hslToHex } from './design/hsl';
import type { GiftCardCategory, GiftCardFrame } from './giftSlice';
import { type Criteria, filterOrders, noCriteria } from './list/filterOrders';

/**
 * Frame 12 is switched off, so occasion 1 yields only frame 11.
 */
const frames = [
  { id: 11, imageProfileSubCategoryId: 1, isEnable: true },
  { id: 12, imageProfileSubCategoryId: 1, isEnable: false },
  { id: 21, imageProfileSubCategoryId: 2, isEnable: true },
] as GiftCardFrame[];

test.each(['#063F60', '#EC6B06', '#058F00', '#FBB47D', '#1D9CE6', '#C2185B', '#808080'])(
  '%s comes back from the sliders as it went in',
  (hex) => expect(hslToHex(hexToHsl(hex))).toBe(hex.toLowerCase()),
);

// Hue 360 is red again like 0. Without saturation the hue is lost: 0.2 × 255 = 51, which is 33 in
// hex. Full lightness is white at any saturation.
test.each([
  [{ h: 360, s: 1, l: 0.5 }, '#ff0000'],
  [{ h: 202, s: 0, l: 0.2 }, '#333333'],
  [{ h: 202, s: 0.9, l: 1 }, '#ffffff'],
])('%j is %s', (hsl, hex) => expect(hslToHex(hsl)).toBe(hex));

// '0' means all occasions: tapping it selects the rest, and dropping '1' from the full set drops
// '0' too. Adding the last missing one does not bring '0' back, and an empty choice shows every
// enabled frame.
test.each([
  [['1'], '0', ['0', '1', '2'], [11, 21]],
  [['0', '1', '2'], '1', ['2'], [21]],
  [['2'], '1', ['2', '1'], [11, 21]],
  [['1'], '1', [], [11, 21]],
])('occasions %j and a tap on %s give %j, and the frames %j', (before, tapped, after, shown) => {
  expect(toggleCategory(before, tapped, [{ id: 1 }, { id: 2 }] as GiftCardCategory[])).toEqual(after);
  expect(framesOf(after, frames).map(({ id }) => id)).toEqual(shown);
});

// The text must match in full, so 'Happy' finds nothing, and an entry without a key filters
// nothing.
test.each<[Partial<Criteria>, number[]]>([
  [{ pan: '2222' }, [1]],
  [{ text: 'Happy' }, []],
  [{ text: 'Happy day', status: { title: 'all' } }, [1, 2]],
  [{ status: { key: 'Sent', title: '' } }, [2]],
  [{ amount: { key: '2', title: '' } }, [2]],
  [{ occasion: { key: 1, title: '' } }, [1]],
])('the filter %j finds %j', (criteria, found) => {
  // The ids mix text and numbers on purpose: picture '11' must meet frame 11, while 99 meets none.
  const orders = [
    [1, '9900222201', 'Registered', '11'],
    [2, '9900333302', 'Sent', 99],
  ].map(([id, pan, status, giftCardProfileImageId]) => ({
    ...{ id, pan, status, giftCardProfileImageId },
    giftCardProfileAmountId: id,
    giftCardProfileText: 'Happy day',
  })) as GiftCardOrder[];
  expect(filterOrders(orders, { ...noCriteria, ...criteria }, frames).map(({ id }) => id)).toEqual(found);
});
