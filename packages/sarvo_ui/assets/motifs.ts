// What pictures are made of, each drawn with a pen of two on a field of 64 by 64.
const red = 'fill="#E11931"';
/**
 * Overrides the white fill that a shape inherits from the group around it in picture() and
 * mascot(). Colours need all six hex digits: inGrey looks for that pattern, so a colour name or a
 * three-digit form would stay as it is in a grey picture.
 */
const pink = 'fill="#FFD3D8"';
/**
 * In grey this becomes #EEEEEE and pink #EDEDED. For blue the brightness is 0.3 × 207 + 0.59 × 232
 * + 0.11 × 248 = 226.26, and 255 - 0.6 × 28.74 rounds to 238. The two look alike there, as in the
 * chart's bars, so the outline has to carry the shape.
 */
const blue = 'fill="#CFE8F8"';
/**
 * Becomes #E3E3E3 in grey, against #9B9B9B for red, so those two can still be told apart.
 */
const yellow = 'fill="#FED43D"';
/**
 * Needed on lines that bend: SVG fills an open path as if its ends were joined, so the bag's
 * handle would otherwise lay a white patch over the red. Single straight lines enclose nothing and
 * do without it.
 */
const open = 'fill="none"';
/**
 * For marks on a red shape, where the dark pen would stand out less, such as the line on the card.
 * It changes the colour alone; the width and the round ends still come from the group unless the
 * shape sets its own, as the lock does with a width of 4.
 */
const whitePen = 'stroke="#FFFFFF"';

export const motifs = {
  atm: `<path ${blue} d="M10 11h44v16H10Z"/><path d="M19 23h26v31H19Z"/><circle ${red} cx="32" cy="39" r="6"/><path d="M16 19h32"/>`,
  bag: `<path ${red} d="M14 22h36l3 32H11Z"/><path ${open} d="M23 29v-9a9 9 0 0 1 18 0v9"/>`,
  bank: `<path ${blue} d="M15 25h34v21H15Z"/><path ${red} d="M8 25 32 10l24 15Z"/><path d="M9 46h46v8H9Z"/><path d="M23 29v13M32 29v13M41 29v13"/>`,
  bell: `<path ${yellow} d="M32 10c-10 0-15 7-15 17 0 11-5 14-6 20h42c-1-6-6-9-6-20 0-10-5-17-15-17Z"/><path ${open} d="M26 52a6 6 0 0 0 12 0"/>`,
  bolt: `<path ${yellow} d="M36 7 15 36h15l-3 21 22-30H33Z"/>`,
  briefcase: `<path ${open} d="M24 20v-5a3 3 0 0 1 3-3h10a3 3 0 0 1 3 3v5"/><rect ${red} x="9" y="20" width="46" height="32" rx="4"/><path ${open} d="M9 35h18M37 35h18"/><path d="M27 31h10v8H27Z"/>`,
  calendar: `<rect x="11" y="14" width="42" height="39" rx="5"/><path ${red} d="M11 26v-7a5 5 0 0 1 5-5h32a5 5 0 0 1 5 5v7Z"/><path d="M22 9v9M42 9v9M21 35h4M30 35h4M39 35h4M21 44h4M30 44h4"/>`,
  camera: `<path ${blue} d="M9 22a3 3 0 0 1 3-3h9l4-6h14l4 6h9a3 3 0 0 1 3 3v27a3 3 0 0 1-3 3H12a3 3 0 0 1-3-3Z"/><circle cx="32" cy="34" r="10"/><circle ${red} cx="32" cy="34" r="4"/>`,
  card: `<rect ${red} x="8" y="16" width="48" height="33" rx="5"/><path d="M8 24h48v7H8Z"/><path ${whitePen} d="M15 41h11"/>`,
  cash: `<rect ${blue} x="7" y="18" width="50" height="28" rx="3"/><circle cx="32" cy="32" r="8"/><path d="M15 32h1M48 32h1"/>`,
  chart: `<path ${blue} d="M16 36h8v16h-8Z"/><path ${pink} d="M29 26h8v26h-8Z"/><path ${red} d="M42 14h8v38h-8Z"/><path d="M9 53h46"/>`,
  chat: `<path ${pink} d="M9 13h46v30H30L19 53V43H9Z"/><path d="M19 24h26M19 32h16"/>`,
  clock: `<circle cx="32" cy="32" r="22"/><path ${open} stroke="#E11931" d="M32 18v14l9 7"/>`,
  coins: `<path ${yellow} d="M10 40v8c0 3 5 5 13 5s13-2 13-5v-8"/><ellipse ${yellow} cx="23" cy="40" rx="13" ry="5"/><circle ${yellow} cx="41" cy="23" r="13"/><circle ${open} cx="41" cy="23" r="7"/>`,
  contract: `<path d="M16 8h22l11 11v37H16Z"/><path ${pink} d="M38 8v11h11Z"/><path d="M23 25h10M23 32h19"/><path ${open} stroke="#E11931" d="M23 47c4-8 6-8 6-3s3 3 5 0 3 1 8 1"/>`,
  document: `<path d="M16 8h22l11 11v37H16Z"/><path ${pink} d="M38 8v11h11Z"/><path d="M23 29h19M23 37h19M23 45h11"/>`,
  drop: `<path ${blue} d="M32 8c10 12 16 21 16 30a16 16 0 0 1-32 0c0-9 6-18 16-30Z"/><path ${open} d="M24 40a8 8 0 0 0 6 7"/>`,
  folder: `<path ${yellow} d="M9 17a3 3 0 0 1 3-3h13l5 6h22a3 3 0 0 1 3 3v26a3 3 0 0 1-3 3H12a3 3 0 0 1-3-3Z"/><path d="M9 28h46"/>`,
  gift: `<path ${pink} d="M13 30h38v24H13Z"/><path ${red} d="M9 21h46v9H9Z"/><path ${yellow} d="M28 21h8v33h-8Z"/><path ${open} d="M32 21c-3-9-8-12-12-10s-3 9 12 10ZM32 21c3-9 8-12 12-10s3 9-12 10Z"/>`,
  globe: `<circle ${blue} cx="32" cy="32" r="22"/><ellipse ${open} cx="32" cy="32" rx="9" ry="22"/><path d="M10 32h44"/>`,
  headset: `<path ${open} d="M14 36v-5a18 18 0 0 1 36 0v5M50 47c0 6-5 8-13 8"/><rect ${red} x="8" y="34" width="11" height="14" rx="4"/><rect ${red} x="45" y="34" width="11" height="14" rx="4"/>`,
  heart: `<path ${red} d="M32 53C17 43 9 35 9 25a12 12 0 0 1 23-5 12 12 0 0 1 23 5c0 10-8 18-23 28Z"/>`,
  house: `<path d="M14 28v26h36V28"/><path ${red} d="M7 31 32 10l25 21Z"/><path ${blue} d="M26 54V40h12v14Z"/>`,
  idCard: `<rect x="7" y="15" width="50" height="34" rx="4"/><path ${red} d="M13 42c0-5 4-7 9-7s9 2 9 7Z"/><circle ${pink} cx="22" cy="27" r="5"/><path d="M38 25h12M38 32h12M38 39h7"/>`,
  lock: `<path ${open} d="M21 29v-7a11 11 0 0 1 22 0v7"/><rect ${red} x="13" y="29" width="38" height="26" rx="5"/><path ${whitePen} stroke-width="4" d="M32 40v5"/>`,
  mail: `<rect x="7" y="15" width="50" height="35" rx="4"/><path ${pink} d="M8 18l24 19 24-19"/>`,
  medical: `<rect x="9" y="18" width="46" height="36" rx="5"/><path ${open} d="M24 18v-4a3 3 0 0 1 3-3h10a3 3 0 0 1 3 3v4"/><path ${red} d="M28 26h8v6h6v8h-6v6h-8v-6h-6v-8h6Z"/>`,
  pen: `<path ${yellow} d="M12 52l4-13 26-26a4 4 0 0 1 6 0l3 3a4 4 0 0 1 0 6L25 48Z"/><path d="M37 18l9 9M33 54h21"/>`,
  people: `<circle ${pink} cx="43" cy="22" r="8"/><path ${blue} d="M35 50c0-12 4-15 9-15 8 0 13 5 13 15Z"/><circle cx="23" cy="21" r="10"/><path ${red} d="M6 54c0-12 7-18 17-18s17 6 17 18Z"/>`,
  person: `<circle ${pink} cx="32" cy="21" r="11"/><path ${red} d="M11 55c0-12 9-18 21-18s21 6 21 18Z"/>`,
  phone: `<rect x="18" y="7" width="28" height="50" rx="5"/><path ${blue} d="M18 15h28v32H18Z"/><path d="M30 52h4"/>`,
  pin: `<rect x="6" y="21" width="52" height="22" rx="5"/><path stroke="#E11931" stroke-width="6" d="M16 32h.01M27 32h.01M38 32h.01M49 32h.01"/>`,
  qrCode: `<path d="M11 11h16v16H11ZM37 11h16v16H37ZM11 37h16v16H11Z"/><path ${red} d="M16 16h6v6h-6ZM42 16h6v6h-6ZM16 42h6v6h-6Z"/><path ${open} d="M37 43v-6h8M53 37v8M37 53h6M51 53h2M45 46v2"/>`,
  receipt: `<path d="M15 8h34v47l-6-4-5 4-6-4-6 4-5-4-6 4Z"/><path d="M23 19h18M23 27h18"/><path stroke="#E11931" d="M23 36h10"/>`,
  rings: `<circle ${open} cx="24" cy="38" r="15"/><circle ${open} cx="41" cy="38" r="15"/><path ${red} d="M19 12h10l4 5-9 8-9-8Z"/>`,
  search: `<circle ${blue} cx="27" cy="27" r="17"/><path stroke-width="5" d="M41 41l12 12"/><path ${open} d="M18 27a9 9 0 0 1 9-9"/>`,
  shield: `<path ${red} d="M32 8l21 7v16c0 12-8 20-21 25-13-5-21-13-21-25V15Z"/><path ${open} ${whitePen} stroke-width="4" d="M23 32l7 7 12-13"/>`,
  shop: `<path d="M13 30v25h38V30"/><path ${red} d="M9 26l5-15h36l5 15a5.75 5.75 0 0 1-11.5 0 5.75 5.75 0 0 1-11.5 0 5.75 5.75 0 0 1-11.5 0A5.75 5.75 0 0 1 9 26Z"/><path ${blue} d="M26 55V41h12v14Z"/>`,
  star: `<path ${yellow} d="M32 8l7 15 16 2-12 11 3 17-14-8-14 8 3-17L9 25l16-2Z"/>`,
  tag: `<path ${red} d="M10 33V13a3 3 0 0 1 3-3h20l20 20a4 4 0 0 1 0 6L36 53a4 4 0 0 1-6 0Z"/><circle cx="21" cy="21" r="4"/>`,
  television: `<rect ${blue} x="7" y="12" width="50" height="33" rx="3"/><path d="M32 45v8M21 54h22"/>`,
  truck: `<path ${red} d="M5 17h32v28H5Z"/><path ${blue} d="M37 26h11l10 10v9H37Z"/><circle cx="18" cy="47" r="6"/><circle cx="46" cy="47" r="6"/>`,
  umbrella: `<path ${open} d="M32 33v17a5 5 0 0 0 10 0"/><path ${red} d="M9 34a23 23 0 0 1 46 0c-4-4-8-4-12 0-3-4-8-4-11 0-3-4-8-4-11 0-4-4-8-4-12 0Z"/>`,
  wallet: `<path ${pink} d="M11 20 44 9v11"/><rect ${red} x="8" y="20" width="48" height="34" rx="4"/><path d="M56 32H43a5 5 0 0 0 0 10h13Z"/>`,
  wifi: `<path ${open} d="M8 26a35 35 0 0 1 48 0M16 35a24 24 0 0 1 32 0"/><path ${open} stroke="#E11931" d="M24 43a12 12 0 0 1 16 0"/><circle ${red} cx="32" cy="51" r="3"/>`,
  wrench: `<path ${blue} d="M53 16a13 13 0 0 1-17 16L20 52a6 6 0 0 1-9-8l20-17a13 13 0 0 1 16-17l-8 8 2 5 5 2Z"/><path d="M16 48h.01"/>`,
} as const;

/**
 * Derived from the keys, so adding a drawing is enough to make its name valid in picture() and
 * mascot(), and a renamed one shows up as a type error where the old name is still written out.
 */
export type Motif = keyof typeof motifs;
