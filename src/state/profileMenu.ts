/** The login page sets it. The first opening of the profile menu after that loads the profiles anew. */
export const profileMenu = { isThisFirstTimeShowProfile: false };
