import { createReduxConstant } from './createReduxConstant';

/** The logout. */
export const RESET_FACTORY = createReduxConstant('ROOT')('RESET_FACTORY');

/** The bank has let a customer in. Whatever was done at the counter before was done by somebody, maybe another. */
export const LOGGED_IN = createReduxConstant('ROOT')('LOGGED_IN');

/** The customer has chosen another profile. The one that the bank names after a login is no switch. */
export const PROFILE_SWITCHED = createReduxConstant('PROFILE')('SAGAS_RUN_PROFILE_SIDE_EFFECTS');

/** Another customer has registered the phone. */
export const PHONE_CHANGED_HANDS = createReduxConstant('ROOT')('PHONE_CHANGED_HANDS');

/**
 * Until the profile changes (a login and a logout end that too), until the logout, until the phone has another owner, or
 * as long as the app runs.
 */
export type Lifetime = 'profile' | 'login' | 'owner' | 'app';

const endings: Record<Lifetime, string[]> = {
  profile: [LOGGED_IN, PROFILE_SWITCHED, RESET_FACTORY],
  login: [RESET_FACTORY],
  owner: [PHONE_CHANGED_HANDS],
  app: [],
};

export const ends = (lifetime: Lifetime, type: string) => endings[lifetime].includes(type);
