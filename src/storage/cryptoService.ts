import { settings } from '@/platform/settings';

const utf8 = (text: string) => [...new TextEncoder().encode(text)];

/** Twice a byte in the arithmetic of AES, where sums are exclusive ors and nothing outgrows a byte. */
const double = (byte: number) => (byte << 1) ^ ((byte >> 7) * 0x11b);

const substitutes = (() => {
  const powers = [1];
  while (powers.length < 255) powers.push(powers[powers.length - 1] ^ double(powers[powers.length - 1]));
  const table = [0x63];
  powers.forEach((power, i) => {
    const inverse = powers[(255 - i) % 255] * 0x101;
    const turned = inverse ^ (inverse >> 4) ^ (inverse >> 5) ^ (inverse >> 6) ^ (inverse >> 7);
    table[power] = (turned ^ 0x63) & 0xff;
  });
  return table;
})();
const substitute = (byte: number) => substitutes[byte];

/** Six more rounds than the key has words of four bytes, whatever its length. */
function roundKeys(key: number[]) {
  const size = key.length / 4;
  const words = Array.from({ length: size }, (_, i) => key.slice(i * 4, i * 4 + 4));
  for (let i = size, constant = 1; i < (size + 7) * 4; i++) {
    let word = words[i - 1];
    if (i % size === 0) {
      word = [...word.slice(1), word[0]].map(substitute);
      word[0] ^= constant;
      constant = double(constant);
    } else if (size > 6 && i % size === 4) word = word.map(substitute);
    words.push(word.map((byte, k) => byte ^ words[i - size][k]));
  }
  return words.flat();
}

const mix = (byte: number, i: number, state: number[]) => {
  const column = state.slice(i - (i % 4), i - (i % 4) + 4);
  return byte ^ column.reduce((sum, other) => sum ^ other) ^ double(byte ^ column[(i + 1) % 4]);
};

function encipherBlock(block: number[], keys: number[]) {
  const rounds = keys.length / 16 - 1;
  let state = block.map((byte, i) => byte ^ keys[i]);
  for (let round = 1; round <= rounds; round++) {
    const shifted = state.map((_, i) => substitute(state[(i * 5) % 16]));
    const mixed = round < rounds ? shifted.map(mix) : shifted;
    state = mixed.map((byte, i) => byte ^ keys[round * 16 + i]);
  }
  return state;
}

/** A text's digit of base 32; what is none counts as 0. */
const digitAt = (text: string, place: number) => Number.parseInt(text.charAt(place), 32) || 0;

export const cryptoService = {
  /** Digit by digit, 32 of them: a request's ticket and the mask (`settings.aesMask`) give its key. */
  bitwiseXorHexString: (a: string, b: string) =>
    Array.from({ length: 32 }, (_, place) => (digitAt(a, place) ^ digitAt(b, place)).toString(32))
      .join('')
      .toUpperCase(),
  /**
   * AES-CBC under the bytes of `key` as they stand, in Base64. Written out here because the key of the
   * storage clean-up has 36 bytes, a length that cipher libraries refuse.
   */
  encryptAes: (text: string | number, key: string) => {
    const keys = roundKeys(utf8(key));
    const plain = utf8(String(text));
    const padding = 16 - (plain.length % 16);
    plain.push(...Array(padding).fill(padding));
    const enciphered: number[] = [];
    let previous = utf8(settings.aesVector);
    for (let start = 0; start < plain.length; start += 16) {
      previous = encipherBlock(
        previous.map((byte, i) => byte ^ plain[start + i]),
        keys,
      );
      enciphered.push(...previous);
    }
    return btoa(String.fromCharCode(...enciphered));
  },
};
