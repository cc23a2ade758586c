/** A browser shows no splash screen. */
export const hideSplash = () => {};
