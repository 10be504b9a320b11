/**
 * Keeps the app's icons as SVG path data in one table, so that a name picks the strokes to draw.
 * Shapes used by more than one icon are written once and joined to others as plain text, which
 * works because each joined piece starts with an absolute `M` and doesn't depend on where the one
 * before it ended. `circle` runs from the top to the bottom and back in two half arcs, since a
 * single arc that ends where it starts draws nothing: `circle(12, 12, 8.5)` starts at 12 3.5, goes
 * 17 down, then 17 up.
 */
const circle = (x: number, y: number, r: number) =>
  `M${x} ${y - r}a${r} ${r} 0 1 0 0 ${2 * r} ${r} ${r} 0 0 0 0 ${-2 * r}Z`;

/**
 * Reaches from 3.5 to 20.5 both ways. The lines inside `earth_outline` are written out to end on
 * exactly these edges, so another radius here would leave them short of the ring or sticking out.
 */
const ring = circle(12, 12, 8.5);
/**
 * Spans 18.75 to 20.25 across and 3.75 to 5.25 down, a corner that both the bell and the chat
 * bubbles leave free. A shape that reaches into it would run into the dot.
 */
const news = circle(19.5, 4.5, 0.75);
/**
 * A sheet from 6 to 18 across with its corner cut, then the fold as a stroke of its own. That
 * stroke stays open at 18 7, so whatever is added must begin with `M` or it would go on from the
 * fold.
 */
const page = 'M6 3.5h8.5L18 7v13.5H6ZM14.5 3.5V7H18';
/**
 * The two pins run from 3.5 to 7.5 and so cross the top edge at 5.5; the line at 10 sets the
 * header apart from the days.
 */
const calendar =
  'M5.5 5.5h13a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2h-13a2 2 0 0 1-2-2v-11a2 2 0 0 1 2-2ZM3.5 10h17M8 3.5v4M16 3.5v4';
/**
 * The front bubble is closed, the one behind is left open on purpose: it starts at 18.5 9 and
 * stops at 10 16, clear of the front one, which ends at 16 across and 13 down. A closing `Z` would
 * draw a slanted line from one end to the other.
 */
const chatbubbles =
  'M4.5 4.5h10A1.5 1.5 0 0 1 16 6v5.5a1.5 1.5 0 0 1-1.5 1.5h-6L5 16v-3h-.5A1.5 1.5 0 0 1 3 11.5V6a1.5 1.5 0 0 1 1.5-1.5ZM18.5 9h1a1.5 1.5 0 0 1 1.5 1.5V16a1.5 1.5 0 0 1-1.5 1.5H19v3l-3.5-3h-4a1.5 1.5 0 0 1-1.5-1.5';
/**
 * The clapper is a separate open arc under the rim. Its ends are 4 apart, so the radius of 2.1 is
 * just over the half that an arc needs to span them.
 */
const bell =
  'M12 3.5A5.5 5.5 0 0 0 6.5 9c0 4.5-1.5 6-2 7.5h15c-.5-1.5-2-3-2-7.5A5.5 5.5 0 0 0 12 3.5ZM10 19.5a2.1 2.1 0 0 0 4 0';
/**
 * One closed outline serves both the drawn and the filled icon, so a change here shows in both.
 */
const funnel = 'M4 5h16l-6 7.5v5l-4 2.5v-7.5Z';
/**
 * Four open strokes nested around the middle at 12. None is closed, as a `Z` would join the two
 * feet of a ridge with a line.
 */
const fingerprint =
  'M6 7.5a7.8 7.8 0 0 1 12 0M5.5 16c.4-1.2.5-2.6.5-4a6 6 0 0 1 12 0c0 1.5-.1 3-.5 4.5M8.5 18.5c.7-2 .9-4 .9-6.5a2.6 2.6 0 0 1 5.2 0c0 3-.3 5.5-1.2 8M12 12c0 3-.3 5.5-1.3 8';
/**
 * Mirrored about 12: the sides lie at 3.5 and 20.5, each 8.5 away. Move a point on one side and
 * its twin has to follow.
 */
const heart =
  'M12 20C6 16 3.5 12.8 3.5 9.3A4.7 4.7 0 0 1 12 6.8a4.7 4.7 0 0 1 8.5 2.5C20.5 12.8 18 16 12 20Z';
/**
 * The doorway, from 9.5 to 14.5 across, is a notch in the outline itself and not a shape on top,
 * so it stays open when the house is filled.
 */
const home = 'M4 10.5 12 4l8 6.5V19a1 1 0 0 1-1 1h-4.5v-5.5h-5V20H5a1 1 0 0 1-1-1Z';
/**
 * The torn edge goes back from 18 to 6 in six strokes, each 2 wide, up to 19 and down to 20.5 in
 * turn.
 */
const receipt = 'M6 3.5h12v17L16 19l-2 1.5-2-1.5-2 1.5L8 19l-2 1.5Z';
/**
 * `Z` draws the lower left side, from 11.5 20.5 back to 3.5 12.5. The outline runs clockwise while
 * `circle` runs the other way, so in `promo_solid`, filled as one path, the circle comes out as a
 * hole under either fill rule. Turning one of them round could close it.
 */
const tag = 'M3.5 12.5v-8a1 1 0 0 1 1-1h8l8 8a1.4 1.4 0 0 1 0 2l-7 7a1.4 1.4 0 0 1-2 0Z';

/** The app's icons: what a pen draws on a field of 24 by 24. Those that end in "solid" are filled. */
export const SarvoIcons = {
  account_outline: `${circle(12, 7.5, 4)}M4.5 20.5c0-3.6 3.1-6 7.5-6s7.5 2.4 7.5 6`,
  account_solid: `${circle(12, 7.5, 4)}M4.5 20.5c0-3.6 3.1-6 7.5-6s7.5 2.4 7.5 6Z`,
  add_outline: 'M12 5v14M5 12h14',
  alert_circle_outline: `${ring}M12 8v4.5M12 16h.01`,
  arrow_back_outline: 'M20 12H4.5M11 5.5 4.5 12l6.5 6.5',
  arrow_forward_outline: 'M4 12h15.5M13 5.5l6.5 6.5-6.5 6.5',
  beauty_outline:
    'M12 4c.8 4.7 2.3 6.2 7 7-4.7.8-6.2 2.3-7 7-.8-4.7-2.3-6.2-7-7 4.7-.8 6.2-2.3 7-7ZM19 17v3M17.5 18.5h3',
  bolt_outline: 'M13 3 5.5 13.5H11l-1 7.5 8.5-11H12.5Z',
  calendar_outline: calendar,
  call_outline:
    'M6.5 3.5h2.3a1 1 0 0 1 1 .8l.7 3a1 1 0 0 1-.3 1L8.5 9.8a13 13 0 0 0 5.7 5.7l1.5-1.7a1 1 0 0 1 1-.3l3 .7a1 1 0 0 1 .8 1v2.3a2 2 0 0 1-2 2C10.8 19.5 4.5 13.2 4.5 5.5a2 2 0 0 1 2-2Z',
  card_outline: 'M3.5 6h17v12h-17ZM3.5 10h17M6.5 14.5h4',
  cash_outline: `M3.5 6.5h17v11h-17Z${circle(12, 12, 2.5)}M6.5 12h.01M17.5 12h.01`,
  chatbubbles_new_outline: chatbubbles + news,
  chatbubbles_outline: chatbubbles,
  checkmark_circle_outline: `${ring}M8.3 12.3l2.5 2.5 5-5.3`,
  checkmark_outline: 'M5 12.5l4.5 4.5L19 7.5',
  chevron_back_outline: 'M14.5 6l-6 6 6 6',
  chevron_down_outline: 'M6 9.5l6 6 6-6',
  chevron_forward_outline: 'M9.5 6l6 6-6 6',
  chevron_up_outline: 'M6 14.5l6-6 6 6',
  close_circle_outline: `${ring}M9 9l6 6M15 9l-6 6`,
  close_outline: 'M6 6l12 12M18 6 6 18',
  coins_outline:
    'M4 7c0-1.4 2.7-2.5 6-2.5S16 5.6 16 7s-2.7 2.5-6 2.5S4 8.4 4 7ZM4 7v4c0 1.4 2.7 2.5 6 2.5s6-1.1 6-2.5V7M8 13.4V17c0 1.4 2.7 2.5 6 2.5s6-1.1 6-2.5v-4c0-1.1-1.6-2-4-2.4',
  copy_outline:
    'M8.5 7.5h11a1 1 0 0 1 1 1v11a1 1 0 0 1-1 1h-11a1 1 0 0 1-1-1v-11a1 1 0 0 1 1-1ZM4 15.5v-11a1 1 0 0 1 1-1h11',
  coupon_outline: 'M3.5 6.5h17V10a2 2 0 0 0 0 4v3.5h-17V14a2 2 0 0 0 0-4ZM14 9.5v.01M14 12v.01M14 14.5v.01',
  documents_outline: 'M8.5 3.5h6.5l4 4v9H8.5ZM15 3.5v4h4M5 7.5v13h10.5',
  download_outline: 'M12 4v11M7.5 11l4.5 4.5 4.5-4.5M4.5 19.5h15',
  earth_outline: `${ring}M3.5 12h17M12 3.5c2.3 2.4 3.5 5.2 3.5 8.5s-1.2 6.1-3.5 8.5c-2.3-2.4-3.5-5.2-3.5-8.5s1.2-6.1 3.5-8.5Z`,
  ellipsis_horizontal_outline: circle(5.5, 12, 1.5) + circle(12, 12, 1.5) + circle(18.5, 12, 1.5),
  ellipsis_horizontal_solid: circle(5.5, 12, 1) + circle(12, 12, 1) + circle(18.5, 12, 1),
  en_outline: 'M10 7.5H4.5v9H10M4.5 12H9M13 16.5v-9l6.5 9v-9',
  enter_outline: 'M14 4.5h4.5a1 1 0 0 1 1 1v13a1 1 0 0 1-1 1H14M4 12h10.5M10.5 8l4 4-4 4',
  exit_outline: 'M10 4.5H5.5a1 1 0 0 0-1 1v13a1 1 0 0 0 1 1H10M9 12h11M16 8l4 4-4 4',
  eye_off_outline:
    'M4 4l16 16M9.9 5.8A9 9 0 0 1 12 5.5c4 0 7.5 2.3 9.5 6.5a13 13 0 0 1-2.7 3.7M6.2 7.6A12.6 12.6 0 0 0 2.5 12c2 4.2 5.5 6.5 9.5 6.5a9.5 9.5 0 0 0 4.3-1M10 10a3 3 0 0 0 4.1 4.2',
  eye_outline: `M2.5 12c2-4.2 5.5-6.5 9.5-6.5s7.5 2.3 9.5 6.5c-2 4.2-5.5 6.5-9.5 6.5S4.5 16.2 2.5 12Z${circle(12, 12, 3)}`,
  faceid_android_outline: `${ring}M9 9.5v.01M15 9.5v.01M8.5 14a4.6 4.6 0 0 0 7 0`,
  faceid_ios_outline:
    'M3.5 8V5.5a2 2 0 0 1 2-2H8M16 3.5h2.5a2 2 0 0 1 2 2V8M20.5 16v2.5a2 2 0 0 1-2 2H16M8 20.5H5.5a2 2 0 0 1-2-2V16M9 9v1M15 9v1M8.5 14a4.6 4.6 0 0 0 7 0',
  filter_outline: funnel,
  filter_solid: funnel,
  fingerprint_android_outline: fingerprint,
  fingerprint_ios_outline: fingerprint,
  flame_outline:
    'M12 3.5c.5 3.5 5.5 5 5.5 11a5.5 5.5 0 0 1-11 0c0-2 1-3.5 2-4.5.3 1.5 1 2.2 1.8 2.5C10 9 10.5 6 12 3.5Z',
  gift_outline:
    'M4 8.5h16v4H4ZM5.5 12.5v8h13v-8M12 8.5v12M12 8.5c-1-3-2.5-4.5-4.2-4.5a2.25 2.25 0 0 0 0 4.5M12 8.5c1-3 2.5-4.5 4.2-4.5a2.25 2.25 0 0 1 0 4.5',
  heart_outline: heart,
  heart_solid: heart,
  help_circle_outline: `${ring}M9.7 9.6a2.4 2.4 0 1 1 3.4 2.2c-.7.4-1.1.8-1.1 1.6M12 16.3h.01`,
  hindi_outline:
    'M4 6.5h16M16 6.5v11M6.5 10c1-1.3 4-1 4 1s-2 1.7-3 1.7c1.5 0 3.5.3 3.5 2.3 0 2.3-3.7 2.8-5 .8M11 13h5',
  history_outline: 'M4.3 9a8.2 8.2 0 1 1-.3 5.5M3.5 4.5V9H8M12 7.5V12l3 2',
  home_outline: home,
  home_solid: home,
  information_circle_outline: `${ring}M12 11.5V16M12 8h.01`,
  /** Stands beside a calendar: the first is paid, the others are to come. */
  installment_plan_outline: `M3.5 6.5 5 8l3-3.3M11.5 6.5h9M11.5 12h9M11.5 17.5h9${circle(5.7, 12, 1)}${circle(5.7, 17.5, 1)}`,
  /** Takes back the last digit of a keypad. */
  keyboard_outline: 'M8.5 5.5H19a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H8.5L3 12ZM11 9.5l5 5M16 9.5l-5 5',
  lock_closed_outline: 'M5.5 10.5h13v10h-13ZM8 10.5V8a4 4 0 0 1 8 0v2.5M12 14.5v2',
  lock_open_outline: 'M5.5 10.5h13v10h-13ZM8 10.5V8a4 4 0 0 1 7.8-1.2M12 14.5v2',
  mail_open_outline: 'M3.5 9.5 12 4l8.5 5.5v10h-17ZM3.5 9.5 12 15l8.5-5.5',
  mail_outline: 'M3.5 5.5h17v13h-17ZM3.5 6.5l8.5 6.5 8.5-6.5',
  map_outline: 'M3.5 6.5l5.5-2.5 6 2.5 5.5-2.5v13.5l-5.5 2.5-6-2.5-5.5 2.5ZM9 4v13.5M15 6.5v13.5',
  markdown_outline: `${page}M9 17v-5l3 3 3-3v5`,
  notifications_new_outline: bell + news,
  notifications_outline: bell,
  other_services_outline: 'M4.5 4.5h6v6h-6ZM13.5 4.5h6v6h-6ZM4.5 13.5h6v6h-6ZM13.5 16.5h6M16.5 13.5v6',
  pdf_outline: `${page}M10 17.5v-6h2.2a1.9 1.9 0 0 1 0 3.8H10`,
  pencil_outline: 'M4 20l1-4.5L16.5 4a1.8 1.8 0 0 1 2.5 0l1 1a1.8 1.8 0 0 1 0 2.5L8.5 19ZM14.5 6 18 9.5',
  phone_outline: 'M8 3h8a1 1 0 0 1 1 1v16a1 1 0 0 1-1 1H8a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1ZM11 18h2',
  phonebook_outline: `M6 3.5h11.5a1 1 0 0 1 1 1v15a1 1 0 0 1-1 1H6ZM4.5 8h3M4.5 12h3M4.5 16h3${circle(12.75, 9.5, 2)}M9.5 16c.3-1.9 1.5-2.8 3.25-2.8s2.95.9 3.25 2.8`,
  pricetag_outline: `${tag}M8 8v.01`,
  promo_outline: `${tag}M8 8h.01`,
  promo_solid: tag + circle(8.5, 8.5, 1.75),
  qr_code_outline: 'M4 4h6v6H4ZM14 4h6v6h-6ZM4 14h6v6H4ZM14 17v-3h3M20 14v2.5M14 20h2.5M20 20h.01M17 17h.01',
  receipt_outline: `${receipt}M9 8h6M9 12h6`,
  receipt_solid: `${receipt}M9.5 7.5h5v2.5h-5Z`,
  refresh_outline: 'M19.5 12a7.5 7.5 0 1 1-2.2-5.3L19.5 9M19.5 4.5V9H15',
  remove_outline: 'M5 12h14',
  search_outline: `${circle(10.5, 10.5, 6.5)}M15.5 15.5l5 5`,
  send_mail: 'M20.5 3.5 10 14M20.5 3.5 14 20.5 10 14l-6.5-4Z',
  setting_outline: `M4 7h9M17 7h3M4 17h3M11 17h9${circle(15, 7, 2)}${circle(9, 17, 2)}`,
  share_social_outline: `${circle(17.5, 5.5, 2.5)}${circle(6, 12, 2.5)}${circle(17.5, 18.5, 2.5)}M8.2 10.8l7-4M8.2 13.2l7 4`,
  shield_checkmark_outline:
    'M12 3.5 19.5 6v5.5c0 4.5-3 7.5-7.5 9-4.5-1.5-7.5-4.5-7.5-9V6ZM8.8 12l2.3 2.3 4.2-4.5',
  shop_outline:
    'M3.5 8.5 5 3.5h14l1.5 5a2.83 2.83 0 0 1-5.66 0 2.83 2.83 0 0 1-5.67 0 2.83 2.83 0 0 1-5.67 0ZM5 12v8.5h14V12M10 20.5V16h4v4.5',
  statement_outline: `${page}M9 10.5h6M9 13.5h6M9 16.5h3.5`,
  swap_vertical_outline: 'M8 19.5v-15M4.5 8 8 4.5 11.5 8M16 4.5v15M12.5 16l3.5 3.5 3.5-3.5',
  sync_outline:
    'M4.5 10.5A7.7 7.7 0 0 1 18 7.5l2 2M20 5v4.5h-4.5M19.5 13.5A7.7 7.7 0 0 1 6 16.5l-2-2M4 19v-4.5h4.5',
  thumbs_down_outline:
    'M7.5 13.5l4 7c1.5 0 2.5-1 2.5-2.5v-3.5h4.5a2 2 0 0 0 2-2.3l-1-6.5a2 2 0 0 0-2-1.7h-10ZM7.5 13.5h-4V4h4',
  thumbs_up_outline:
    'M7.5 10.5l4-7c1.5 0 2.5 1 2.5 2.5v3.5h4.5a2 2 0 0 1 2 2.3l-1 6.5a2 2 0 0 1-2 1.7h-10ZM7.5 10.5h-4V20h4',
  trash_outline:
    'M4.5 6.5h15M9 6.5v-2a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v2M6 6.5l.8 13a1 1 0 0 0 1 1h8.4a1 1 0 0 0 1-1l.8-13M10 10.5v6M14 10.5v6',
  water_outline: 'M12 3.5c3.5 4 6 7 6 10.5a6 6 0 0 1-12 0c0-3.5 2.5-6.5 6-10.5Z',
  wifi_outline: 'M3.5 9.5a12.5 12.5 0 0 1 17 0M6.5 13a8 8 0 0 1 11 0M9.5 16.2a3.7 3.7 0 0 1 5 0M12 19.5h.01',
} as const;

/**
 * Follows the table by itself: a new entry is a valid name at once, and a removed one fails to
 * compile where it is still used. Shared shapes are no names: "heart_solid" fits, "heart" doesn't.
 */
export type SarvoIconName = keyof typeof SarvoIcons;
