import type { Position } from './position';

/** Where the browser is now. Rejects when it can't or mustn't tell. */
export const getPosition = () =>
  new Promise<Position>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      reject,
    );
  });
