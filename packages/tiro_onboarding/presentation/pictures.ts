/*
 * Composes the four onboarding pictures as SVG text and registers them while the module loads, so
 * a plain import is enough to make them available. Small helpers return pieces of markup, which
 * scene sets on a disc. What comes later in the text is painted on top, so shadows precede the
 * things that cast them and the mascot comes last.
 */
import { type Motif, mascot, picture, place, registerPictures } from 'sarvo_ui';

/**
 * Outline attributes; on a group, they pass to the shapes inside that set none of their own.
 */
const pen = 'stroke="#383838" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"';
const thing = (motif: Motif, x: number, y: number, size: number) => place(picture(motif), x, y, size);

/** A scene, 320 by 300, on a pale disc, with sparks around it. */
const scene = (ground: string, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 300">
    <circle fill="${ground}" cx="160" cy="150" r="138"/>
    <g fill="none" stroke="#E11931" stroke-width="3" stroke-linecap="round">
      <path d="M30 36v12M24 42h12M292 262v12M286 268h12"/>
      <path stroke="#0077C8" d="M296 30h.01M18 244h.01" stroke-width="8"/>
      <path stroke="#FED43D" d="M52 272h.01M270 14h.01" stroke-width="8"/>
    </g>${content}
  </svg>`;

/**
 * x and y are the centre and width is the full width: shadow(160, 258, 110) reaches from 105 to
 * 215.
 */
const shadow = (x: number, y: number, width: number) =>
  `<ellipse fill="#383838" fill-opacity="0.12" cx="${x}" cy="${y}" rx="${width / 2}" ry="7"/>`;

/**
 * x and y are the top left corner, and the screen content is placed relative to it. The shadow
 * stays outside the moved group, so it adds x and y itself: 66 is half the width of 132, and 232
 * lies just below the case.
 */
const phone = (x: number, y: number, screen: string) => `${shadow(x + 66, y + 232, 130)}
  <g transform="translate(${x} ${y})">
    <rect fill="#FFFFFF" ${pen} width="132" height="230" rx="18"/>
    <path fill="none" ${pen} d="M54 13h24"/>${screen}
  </g>`;

/** An offer as the app shows it: a thing, and two lines about it. */
const offer = (motif: Motif, x: number, y: number, tilt: number) =>
  `<g transform="translate(${x} ${y}) rotate(${tilt})">
    <rect fill="#FFFFFF" ${pen} width="104" height="54" rx="12"/>${thing(motif, 6, 6, 42)}
    <path fill="none" stroke="#E11931" stroke-width="7" stroke-linecap="round" d="M58 21h32"/>
    <path fill="none" stroke="#D1D1D1" stroke-width="7" stroke-linecap="round" d="M58 36h20"/>
  </g>`;

/** A striped awning of six cloths, 30 wide each at its lower edge. */
const awning = Array.from({ length: 6 }, (_, index) => {
  // The cloths are 26 wide at the top and 30 at the bottom. Together they run from 44 to 200
  // above, as wide as the wall of the shop, and from 32 to 212 below, 12 further out on each side.
  const [top, bottom] = [44 + 26 * index, 32 + 30 * index];
  const color = index % 2 === 0 ? '#E11931' : '#FFFFFF';
  // The arc runs back from right to left and bulges downwards, which gives each cloth a round hem.
  return `<path fill="${color}" d="M${top} 66h26L${bottom + 30} 116a15 15 0 0 1-30 0Z"/>`;
}).join('');

/**
 * The awning follows the wall and windows so that it covers their upper edge. The gift stands
 * outside the group, so it doesn't inherit the pen, and at 46 wide from 66 it fits the window that
 * spans 58 to 120.
 */
const shop = `${shadow(122, 244, 210)}<g ${pen}>
    <path fill="#FFFFFF" d="M44 116h156v128H44Z"/>
    <path fill="#CFE8F8" d="M58 150h62v58H58ZM136 150h50v94h-50Z"/>${awning}
  </g>${thing('gift', 66, 158, 46)}`;

/** Where something is on a map. */
const mapPin = `<g ${pen}>
    <path fill="#E11931" d="M250 20c20 0 34 14 34 34 0 22-34 50-34 50s-34-28-34-50c0-20 14-34 34-34Z"/>
    <circle fill="#FFFFFF" cx="250" cy="54" r="18"/>
    <path fill="none" d="M243 61l14-14M244 48h.01M256 60h.01"/>
  </g>`;

const blue = '#E5F3FB';
const pink = '#FFEAEC';

// The keys must match the paths that OnboardingCarouselView builds from its picture names; rename
// them in both places.
registerPictures('tiro_onboarding', {
  'assets/svg/personalized_offers.svg': scene(
    pink,
    `${offer('cash', 6, 62, -8)}${offer('house', 206, 46, 8)}${offer('phone', 8, 182, 6)}${offer('truck', 208, 194, -6)}
    ${shadow(160, 258, 110)}${place(mascot({ mood: 'delighted', arms: 'up' }), 62, 64, 196)}`,
  ),
  'assets/svg/manage_loans_and_cards.svg': scene(
    blue,
    `${phone(
      58,
      32,
      `${thing('card', 14, 18, 104)}${thing('chart', 26, 96, 80)}
      <path fill="none" stroke="#D1D1D1" stroke-width="7" stroke-linecap="round" d="M30 192h72M30 208h44"/>`,
    )}
    ${thing('calendar', 214, 40, 72)}
    ${shadow(232, 270, 90)}${place(mascot({ holding: 'contract' }), 146, 110, 172)}`,
  ),
  'assets/svg/quick_payment_by_application.svg': scene(
    pink,
    `${phone(
      126,
      32,
      `${thing('qrCode', 8, 26, 116)}
      <rect fill="#E11931" x="22" y="160" width="88" height="26" rx="13"/>
      <path fill="none" stroke="#FFFFFF" stroke-width="5" stroke-linecap="round" d="M48 173h36"/>`,
    )}
    ${thing('bolt', 36, 36, 80)}${thing('coins', 250, 196, 66)}
    ${shadow(88, 270, 90)}${place(mascot({ holding: 'cash' }), 2, 110, 172)}`,
  ),
  'assets/svg/best_promotions_near_you.svg': scene(
    blue,
    `${shop}${mapPin}
    ${shadow(232, 270, 90)}${place(mascot({ mood: 'delighted', holding: 'star' }), 146, 110, 172)}`,
  ),
});
