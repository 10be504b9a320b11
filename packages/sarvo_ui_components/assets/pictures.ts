/*
 * Builds SVG pictures as strings and registers them under this package's name. That happens once,
 * on import, and nothing is exported, so a module that shows one of these pictures needs this
 * import to have run first. The rating pictures come from `rated`, the outline icons from `line`,
 * and most others straight from `mascot` or `picture`.
 */
import { mascot, picture, registerPictures } from 'sarvo_ui';

/**
 * Reaches from 0.5 to 19.5 across, so steps of 22 in `rated` leave a small gap between neighbours.
 */
const star = 'M10 1l2.8 6 6.7.8-5 4.5 1.4 6.5L10 15.5l-5.9 3.3 1.4-6.5-5-4.5 6.7-.8Z';

/** The figure under a row of five stars, the better the happier. */
function rated(stars: 1 | 2 | 3 | 4 | 5): string {
  // `as const` keeps the moods as literal types; otherwise they would widen to `string`.
  const moods = { 1: 'sad', 2: 'unsure', 3: 'calm', 4: 'happy', 5: 'delighted' } as const;
  // Stars with an index below `stars` are yellow: for 3, those at 0, 1 and 2. They start at x = 6,
  // 28, 50, 72 and 94, which fits the width of 120. `index % 4` is 0 for the first and the last,
  // which sit at y = 8 while the middle three sit at 2, so the row is arched.
  const row = [0, 1, 2, 3, 4].map(
    (index) => `<path d="${star}" fill="${index < stars ? '#FED43D' : '#EDEDED'}" stroke="#383838"
      stroke-width="1.5" stroke-linejoin="round" transform="translate(${6 + 22 * index} ${index % 4 ? 2 : 8})"/>`,
  );
  const figure = mascot({ mood: moods[stars], arms: stars === 5 ? 'up' : 'down' });
  // Cuts off the outer tag, from the first `>` to the last `<`, so that the drawing can go into a
  // group 20 lower, under the stars. This holds only while the root tag is the first and last tag
  // of the string.
  const body = figure.slice(figure.indexOf('>') + 1, figure.lastIndexOf('<'));
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 140">
    ${row.join('')}<g transform="translate(0 20)">${body}</g>
  </svg>`;
}

/** An icon in one colour, 24 by 24, for round buttons. */
function line(path: string): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24">
    <path d="${path}" fill="none" stroke="#E11931" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"/>
  </svg>`;
}

// The keys are what callers give as `svgAsset` together with this package name, so renaming one
// means changing its callers too.
registerPictures('sarvo_ui_components', {
  'assets/logo/appbar_tarvel_logo.svg': `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 71 40">
    <path d="M2 12.5h13M8.5 12.5V28M27 18v10M27 23a4.7 4.7 0 1 1-9.4 0 4.7 4.7 0 0 1 9.4 0ZM32 18v10M32 22.5c0-3 2-4.7 4.5-4.5M40 18l4.5 10L49 18M52.5 23h9.2a4.6 4.6 0 1 0-1.5 3.8M67.5 10v18"
      fill="none" stroke="#E11931" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>
  </svg>`,
  'assets/mascot/mascot_1star.svg': rated(1),
  'assets/mascot/mascot_2star.svg': rated(2),
  'assets/mascot/mascot_3star.svg': rated(3),
  'assets/mascot/mascot_4star.svg': rated(4),
  'assets/mascot/mascot_5star.svg': rated(5),
  'assets/mascot/mascot_4star_card.svg': mascot({ holding: 'card' }),
  'assets/mascot/mascot_cheer.svg': mascot({ mood: 'delighted', arms: 'up' }),
  'assets/mascot/mascot_idle.svg': mascot(),
  'assets/mascot/mascot_search_fail.svg': mascot({ mood: 'sad', holding: 'search' }),
  'assets/svg/application_rejected.svg': picture('document', { badge: 'cross', hasGround: true }),
  'assets/svg/customer_service.svg': picture('headset', { hasGround: true }),
  'assets/svg/payment_option_error.svg': picture('card', { badge: 'cross', hasGround: true }),
  'assets/svg/purchase-transactions.svg': line('M5.5 7.5h13l1 13h-15ZM8.5 10V7a3.5 3.5 0 0 1 7 0v3'),
  'assets/svg/statement-outline.svg': line(
    'M6 3.5h8.5L18 7v13.5H6ZM14.5 3.5V7H18M9 10.5h6M9 13.5h6M9 16.5h3.5',
  ),
  'assets/svg/swap-vertical-outline.svg': line('M8 4.5v15M4 15.5l4 4 4-4M16 19.5v-15M12 8.5l4-4 4 4'),
  'assets/upgrade/tiro.svg': mascot({ mood: 'delighted', holding: 'phone' }),
});
