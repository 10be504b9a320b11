/*
 * Assembles the figure as one SVG string from a fixed body, a mouth chosen by mood, a pair of arms
 * and, if wanted, a motif to carry. Grey is applied last, to the finished string, so that it
 * reaches the motif's colours too.
 */
import { type Motif, motifs } from './motifs.ts';
import { inGrey } from './picture.ts';

/**
 * Open lines except `delighted`, which is closed with Z and gets a fill in mascot().
 */
const mouths = {
  sad: 'M51 63c4-5 14-5 18 0',
  unsure: 'M52 61c5-3 11 3 16 0',
  calm: 'M53 60h14',
  happy: 'M51 58c4 6 14 6 18 0',
  delighted: 'M50 57c2 11 18 11 20 0Z',
} as const;

const arms = {
  down: 'M29 66c-7 3-10 8-11 15M91 66c7 3 10 8 11 15',
  up: 'M29 64C21 60 17 52 16 43M91 64c8-4 12-12 13-21',
  forward: 'M29 68c-4 10 3 17 12 18M91 68c4 10-3 17-12 18',
} as const;

interface MascotOptions {
  readonly mood?: keyof typeof mouths;
  /**
   * When left out, 'forward' if something is held, otherwise 'down'.
   */
  readonly arms?: keyof typeof arms;
  /** What it carries before itself. */
  readonly holding?: Motif;
  readonly isGrey?: boolean;
}

/** Markup of the app's own figure, 120 by 120. */
export function mascot({
  mood = 'happy',
  holding,
  arms: pose = holding ? 'forward' : 'down',
  isGrey,
}: MascotOptions = {}): string {
  // At a scale of 0.72 the field of 64 is about 46 wide and reaches from 37 to 83, which centres
  // it on 60, the middle of the figure. The white fill is for shapes of the motif that set none.
  const carried = holding
    ? `<g fill="#FFFFFF" transform="translate(37 70) scale(0.72)">${motifs[holding]}</g>`
    : '';
  // The arms come after the carried motif so that they lie over it. They are drawn twice, 11 wide
  // in dark and then 7.5 in red, which leaves an outline of 1.75 on either side.
  const markup = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 120">
    <g stroke="#383838" stroke-width="2" stroke-linecap="round" stroke-linejoin="round">
      <path fill="#9E071F" d="M44 106a9 6 0 1 1-.1 0ZM76 106a9 6 0 1 1-.1 0Z"/>
      <circle fill="#E11931" cx="36" cy="25" r="10"/><circle fill="#E11931" cx="84" cy="25" r="10"/>
      <path fill="#E11931" d="M60 18c23 0 35 17 35 43 0 30-14 49-35 49S25 91 25 61c0-26 12-43 35-43Z"/>
      <path fill="#FFFFFF" d="M60 32c17 0 26 8 26 21s-9 21-26 21-26-8-26-21 9-21 26-21Z"/>
      <path fill="${mood === 'delighted' ? '#9E071F' : 'none'}" d="${mouths[mood]}"/>
      <path stroke-width="6" d="M48 48v1.500M72 48v1.5"/>
      ${carried}
      <path fill="none" stroke-width="11" d="${arms[pose]}"/>
      <path fill="none" stroke="#E11931" stroke-width="7.5" d="${arms[pose]}"/>
    </g>
  </svg>`;
  return isGrey ? inGrey(markup) : markup;
}
