/** The values of the pairs of hexadecimal digits. */
export const toByteArray = (hex: string) =>
  (hex.match(/..?/gs) ?? []).map((pair) => Number.parseInt(pair, 16));

/** Wraps a signature, already broken into lines, as the digital cheque system reads it. */
export const pkc7Format = (signature?: string | null) =>
  signature ? `-----BEGIN PKCS7-----\n${signature}\n-----END PKCS7-----\r\n` : '';

/** For the keys of list rows; never for anything secret. */
export const randomString = () => Math.random().toString(16).slice(2);
