/*
 * Gives the app's state its two cheque slices, and adds a worker that hands the latest signing
 * wish to `handleCmsSign`.
 */
import type { Workers } from '@/state/register';
import { watchLatest } from '@/state/workers';
import { chequeInquiry } from './chequeInquirySlice';
import { customerType } from './customerTypeSlice';
import { handleCmsSign, SAGAS_CMS_SIGN } from './signText';

export const slices = { chequeInquiry, customerType };

export const workers = {
  *signing() {
    yield watchLatest(SAGAS_CMS_SIGN, handleCmsSign);
  },
} satisfies Workers;
