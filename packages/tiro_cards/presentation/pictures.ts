/*
 * Maps the picture names of the card screens to drawings and offers one function that draws them
 * by name. Most rows combine a shared symbol with a ground, and some add a badge or turn grey. The
 * last three are whole SVG texts instead: a gradient from the top left to the bottom right with a
 * faint white shape over it, to lie beneath the print of a card. Several names may share a symbol,
 * as cashback and spending do with the coins, so a screen asks for the meaning and not for the
 * symbol.
 */
import { drawnFrom, picture } from 'sarvo_ui';

/** What a card is printed on, 246 by 160. */
const ground = (
  light: string,
  dark: string,
) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 246 160">
  <linearGradient id="ground" x2="1" y2="1">
    <stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/>
  </linearGradient>
  <path fill="url(#ground)" d="M0 0h246v160H0Z"/>
  <path fill="#FFFFFF" fill-opacity="0.08" d="M246 0v160H136C206 140 236 80 206 0ZM246 60v100h-60c40-20 60-60 60-100Z"/>
</svg>`;

/** Whoever needs another adds its row. */
const pictures = {
  card: picture('card', { hasGround: true }),
  unusedCard: picture('card', { hasGround: true, isGrey: true }),
  block: picture('card', { badge: 'cross', hasGround: true }),
  unblock: picture('lock', { badge: 'check', hasGround: true }),
  ecommerce: picture('shop', { hasGround: true }),
  expiry: picture('calendar', { hasGround: true }),
  code: picture('phone', { hasGround: true }),
  pin: picture('lock', { hasGround: true }),
  pinSet: picture('lock', { badge: 'check', hasGround: true }),
  secret: picture('folder', { hasGround: true }),
  memory: picture('pen', { hasGround: true }),
  service: picture('headset', { hasGround: true }),
  spending: picture('coins', { hasGround: true }),
  limits: picture('chart', { hasGround: true }),
  atShops: picture('shop', { hasGround: true }),
  online: picture('globe', { hasGround: true }),
  atMachines: picture('atm', { hasGround: true }),
  delivery: picture('truck', { hasGround: true }),
  mailbox: picture('mail', { hasGround: true }),
  cashback: picture('coins', { hasGround: true }),
  cash: picture('cash', { hasGround: true }),
  discount: picture('tag', { hasGround: true }),
  fee: picture('receipt', { badge: 'check', hasGround: true }),
  videoCall: picture('headset', { hasGround: true }),
  idCard: picture('idCard', { hasGround: true }),
  person: picture('person', { hasGround: true }),
  camera: picture('camera', { hasGround: true }),
  recording: picture('television', { hasGround: true }),
  connection: picture('wifi', { hasGround: true }),
  points: picture('coins'),
  plasticCard: ground('#E11931', '#8F0A1E'),
  virtualCard: ground('#2F6FB5', '#173A6B'),
  greyCard: ground('#7A7A7A', '#4D4D4D'),
} as const;

/**
 * Follows from the rows above, so a new row is known at once, and removing or renaming one fails
 * to compile wherever the name is still used.
 */
export type PictureName = keyof typeof pictures;

/**
 * Callers pass a name and a size, such as 32 for the rows of a list or 96 for the large picture on
 * a success screen.
 */
export const drawn = drawnFrom(pictures);
