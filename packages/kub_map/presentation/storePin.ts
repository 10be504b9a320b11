import { getDefaultColorThemeData, SarvoIcons } from 'sarvo_ui';

const { white, primaryLight, primaryDarkest } = getDefaultColorThemeData();

const looks = {
  selected: { size: 53, outer: 33, inner: 32, icon: 24, color: primaryLight },
  plain: { size: 45, outer: 25, inner: 24, icon: 18, color: primaryDarkest },
} as const;

interface StorePin {
  readonly markup: string;
  /** Width and height, the room for a finger around the disc included. */
  readonly size: number;
}

/** The pin of a store: a disc with a shop in it. */
export function storePin(isSelected: boolean): StorePin {
  const { size, outer, inner, icon, color } = looks[isSelected ? 'selected' : 'plain'];
  const middle = size / 2;
  const corner = middle - icon / 2;
  const markup = `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 ${size} ${size}">
    <circle cx="${middle}" cy="${middle}" r="${outer / 2}" fill="${white}"/>
    <circle cx="${middle}" cy="${middle}" r="${inner / 2}" fill="${color}"/>
    <path d="${SarvoIcons.shop_outline}" transform="translate(${corner + icon / 8} ${corner + icon / 8 - 1}) scale(${icon / 32})"
      fill="none" stroke="${white}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
  </svg>`;
  return { markup, size };
}
