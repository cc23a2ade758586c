/*
 * Holds what a customer can choose for a gift card, and the orders already made. Orders point to
 * their frame and amount by id, and a frame points to its occasion: order 861 has frame 21, which
 * belongs to occasion 2, and amount 2, which is 1,000,000.
 */
import type { GiftCardOrder } from '@/api/answers/giftCards';
import type { Text } from '../subject';
import { book } from './book';

export const GIFT_FEE = 5000;

/**
 * Ids come from the position, starting at 1. A new amount belongs at the end; put in the middle,
 * it would change what existing orders are worth.
 */
export const giftAmounts = [500_000, 1_000_000, 2_000_000, 5_000_000].map((amount, place) => ({
  id: place + 1,
  amount,
}));

export const giftOccasions = [
  { id: 1, name: { fa: 'تولد', en: 'Birthday' }, icon: 'balloon', isEnable: true },
  { id: 2, name: { fa: 'نوروز', en: 'Nowruz' }, icon: 'blossom', isEnable: true },
  { id: 3, name: { fa: 'مهر و سپاس', en: 'Love and thanks' }, icon: 'heart', isEnable: true },
  { id: 4, name: { fa: 'یلدا', en: 'Yalda' }, icon: 'star', isEnable: false },
];

/**
 * The second column is the id of the occasion. A picture may serve two frames, as hearts does for
 * 13 and 31, so only the id tells frames apart.
 */
export const giftFrames = (
  [
    [11, 1, 'balloons', true],
    [12, 1, 'bunting', true],
    [13, 1, 'hearts', false],
    [21, 2, 'blossoms', true],
    [22, 2, 'meadow', true],
    [31, 3, 'hearts', true],
    [32, 3, 'tiles', true],
  ] as const
).map(([id, imageProfileSubCategoryId, picture, isEnable]) => ({
  id,
  address: `${picture}.png`,
  imageProfileSubCategoryId,
  isEnable,
}));

export const giftTexts: Text[] = [
  { fa: 'تولدت مبارک', en: 'Happy birthday' },
  { fa: 'نوروزتان پیروز', en: 'Happy Nowruz' },
  { fa: 'با سپاس از مهر شما', en: 'Thank you for everything' },
  { fa: 'پیوندتان مبارک', en: 'Congratulations' },
];

/** What is printed on the card stands in the book of cards. */
type GiftOrder = Omit<GiftCardOrder, 'cvv2' | 'expirationDate' | 'mobileNumber'> & {
  holder: number;
};

/** The oldest first. */
export const giftOrders = book('giftOrders', (): GiftOrder[] => [
  {
    id: 861,
    holder: 1,
    pan: '9900114100000000',
    status: 'Sent',
    giftCardProfileImageId: 21,
    giftCardProfileAmountId: 2,
    giftCardProfileText: 'نوروزتان پیروز',
    color: '#058f00',
    font: 'Far.Mitra',
  },
  {
    id: 862,
    holder: 1,
    pan: '9900114155039218',
    status: 'Registered',
    giftCardProfileImageId: 32,
    giftCardProfileAmountId: 4,
    giftCardProfileText: 'با سپاس از مهر شما',
    color: '#063F60',
    font: 'IranNastaliq',
  },
]);
