/*
 * Registers the package's drawings under asset paths as a side effect of being imported. An image
 * is found only if this module has run and the name matches a key here exactly.
 */
import { mascot, picture, registerPictures } from 'sarvo_ui';

const moods = { 1: 'sad', 2: 'unsure', 3: 'calm', 4: 'happy', 5: 'delighted' } as const;
type Rating = keyof typeof moods;

const rating = (value: Rating, isSelected: boolean) =>
  mascot({ mood: moods[value], arms: value === 5 ? 'up' : 'down', isGrey: !isSelected });

// The spread adds ten entries, two per rating: `rating_2.svg` is unsure, arms down and grey, while
// `rating_5_selected.svg` is delighted, arms up and in colour.
registerPictures('tiro_home_core', {
  'assets/icons/other.svg': picture('mail', { hasGround: true }),
  'assets/images/contract.svg': picture('contract', { hasGround: true }),
  'assets/images/search_failed.svg': picture('search', { badge: 'cross', hasGround: true }),
  'assets/images/velmora.svg': mascot(),
  'assets/images/velmora_assistant.svg': mascot({ mood: 'delighted', arms: 'up' }),
  'assets/mascot/mascot_lock.svg': mascot({ holding: 'lock' }),
  ...Object.fromEntries(
    ([1, 2, 3, 4, 5] as const).flatMap((value) => [
      [`assets/images/feedback/rating_${value}.svg`, rating(value, false)],
      [`assets/images/feedback/rating_${value}_selected.svg`, rating(value, true)],
    ]),
  ),
});
