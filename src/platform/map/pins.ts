import type { Position } from '../position';

export type Pin = Position & {
  /** What a press on it reports. */
  id: number;
  name: string;
  kind: keyof typeof signs;
  isSelected: boolean;
};

/** What is drawn within each kind of pin: a portico, a banknote, a screen on its stand. */
const signs = {
  branch: 'M8 13l8-5 8 5zM10.5 15v6M16 15v6M21.5 15v6M8 23h16',
  atm: 'M7.5 11h17v10h-17zM16 14a2 2 0 100 4 2 2 0 000-4',
  kiosk: 'M10 8.5h12v9H10zM16 17.5v6M12 23.5h8',
};

export const PIN_SIZE: [width: number, height: number] = [32, 45];

export const pinPicture = ({ kind, isSelected }: Pin) =>
  `<svg viewBox="0 0 32 45" aria-hidden="true" class="${isSelected ? 'selected' : kind}">` +
  '<path class="drop" d="M16 44C11 34 1 26 1 16a15 15 0 0130 0c0 10-10 18-15 28z"/>' +
  `<path class="sign" d="${signs[kind]}"/></svg>`;
