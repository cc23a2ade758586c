import type { Envelope } from '@/api/rows';

/** What an answer holds beside its envelope. */
export const omitBaseHttpClientProperties = <Answer extends Partial<Envelope>>({
  isSuccessful,
  message,
  extendedMessage,
  errorCode,
  ...fields
}: Answer) => fields;
