/** A browser's window doesn't turn. */
export const holdLandscape = (): (() => void) => () => {};
