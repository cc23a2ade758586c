import { apiHost } from './apiHost';

/**
 * What differs between builds. The bundler puts each value in place of its full name, so every
 * variable must be written out here.
 */
export const settings = {
  /** The page gallery, the test cards and the like exist in these builds only. */
  isSandbox: process.env.EXPO_PUBLIC_ENVIRONMENT === 'sandbox',
  apiHost,
  productionHost: process.env.EXPO_PUBLIC_PRODUCTION_HOST ?? '',
  preproductionHost: process.env.EXPO_PUBLIC_PREPRODUCTION_HOST ?? '',
  testHost: process.env.EXPO_PUBLIC_TEST_HOST ?? '',
  stagingHost: process.env.EXPO_PUBLIC_STAGING_HOST ?? '',
  /** Where the app can be downloaded. */
  appPage: process.env.EXPO_PUBLIC_APP_PAGE ?? '',
  /** The bank's public site, where the help pages lie. */
  publicSite: process.env.EXPO_PUBLIC_PUBLIC_SITE ?? '',
  /** Where a loan can be requested without a visit to a branch. */
  facilityPage: `${process.env.EXPO_PUBLIC_WEB_COUNTER ?? ''}/loans/facility`,
  /** The sandbox bank stands in for the web counter with pages of its own. */
  eCounterSite:
    process.env.EXPO_PUBLIC_ENVIRONMENT === 'sandbox'
      ? `${apiHost}/ecounter`
      : (process.env.EXPO_PUBLIC_WEB_COUNTER ?? ''),
  customerServiceNumber: process.env.EXPO_PUBLIC_SERVICE_NUMBER ?? '021-99001100',
  /** The pictures of the branch map, with {z}, {x} and {y} for a tile's place. */
  mapTiles: process.env.EXPO_PUBLIC_MAP_TILES ?? '',
  /** A public map that takes a position as `q`. */
  webMapPage: process.env.EXPO_PUBLIC_WEB_MAP_PAGE ?? 'https://www.google.com/maps',
  tokenHelpPage: `${apiHost}/dalvirahelp.html`,
  openAccountRulesPage: `${apiHost}/openAccount.html`,
  checkIdentityRulesPage: `${apiHost}/checkIdentity.html`,
  /** The customer number under which the bank sends its SMS code to somebody who has none yet. */
  customerCIF: process.env.EXPO_PUBLIC_CUSTOMER_CIF ?? '',
  reduxKey: process.env.EXPO_PUBLIC_REDUX_KEY ?? '',
  migrationKey: process.env.EXPO_PUBLIC_MIGRATION_KEY ?? '',
  aesVector: process.env.EXPO_PUBLIC_AES_VECTOR ?? '',
  /** 32 hexadecimal digits that the bank knows too: with a request's ticket they make its key. */
  aesMask: process.env.EXPO_PUBLIC_AES_MASK ?? '',
  signingSecret: process.env.EXPO_PUBLIC_GET_PERSONAL_INFO_SECRET ?? '',
  /** The central bank's survey, where the bank names no other page. */
  surveyUrl: process.env.EXPO_PUBLIC_SURVEY_URL ?? '',
  /** How the bank's own cards and accounts are told from those of other banks. */
  ownCardPrefix: '990011',
  loanCardPrefixes: ['99001170', '99001171'],
  /** The cards that the counter's people book files as loan cards. */
  counterLoanCardRange: { above: '9900117000000000', upTo: '9900117199999999' },
  ownIbanCode: '099',
  /** Stands before a branch's own code in the central bank's cheque system. */
  branchCodePrefix: '140',
  /** The branch at which the app locks cheques for cashing. */
  cashierBranchCode: '1409999',
};
