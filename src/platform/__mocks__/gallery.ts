/**
 * Saves nothing, but records each call, so that a test can check the address it was given.
 */
export const saveToGallery = jest.fn(async (_address: string) => {});
