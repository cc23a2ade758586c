/** The build puts the fonts into the app package (see `app.json`), so there is nothing to load. */
export const faceStyle = (face: string) => ({ fontFamily: face, fontWeight: undefined });
