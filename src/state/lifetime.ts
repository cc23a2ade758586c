import { createReduxConstant } from './createReduxConstant';

/** The logout. */
export const RESET_FACTORY = createReduxConstant('ROOT')('RESET_FACTORY');

/** A login. It ends a profile too, since somebody else may have used the counter before. */
export const LOGGED_IN = createReduxConstant('ROOT')('LOGGED_IN');

/** The customer has chosen another profile. The first profile after a login doesn't count. */
export const PROFILE_SWITCHED = createReduxConstant('PROFILE')('SAGAS_RUN_PROFILE_SIDE_EFFECTS');

/** Another customer has registered the phone. */
export const PHONE_CHANGED_HANDS = createReduxConstant('ROOT')('PHONE_CHANGED_HANDS');

/**
 * How long a slice or a saga lasts: until the profile changes (a login and a logout end it too), until the logout,
 * until another customer registers the phone, or as long as the app runs.
 */
export type Lifetime = 'profile' | 'login' | 'owner' | 'app';

const endings: Record<Lifetime, string[]> = {
  profile: [LOGGED_IN, PROFILE_SWITCHED, RESET_FACTORY],
  login: [RESET_FACTORY],
  owner: [PHONE_CHANGED_HANDS],
  app: [],
};

export const ends = (lifetime: Lifetime, type: string) => endings[lifetime].includes(type);
