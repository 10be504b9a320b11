/*
 * Registers two SVGs as a side effect of being loaded and exports nothing. The package and file
 * names have to match what the components pass to AssetSvgImage, and those components import this
 * module themselves.
 */
import { mascot, picture, place, registerPictures } from 'sarvo_ui';

registerPictures('tiro_onboarding_core', {
  /** The languages stand on its upper edge. */
  'assets/images/velmora_choose_language.svg': `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 300">
    <circle fill="#E5F3FB" cx="160" cy="150" r="138"/>
    <g fill="none" stroke="#E11931" stroke-width="3" stroke-linecap="round">
      <path d="M30 196v12M24 202h12M296 120v12M290 126h12"/>
      <path stroke="#0077C8" d="M18 116h.01M292 236h.01" stroke-width="8"/>
    </g>
    <ellipse fill="#383838" fill-opacity="0.12" cx="160" cy="276" rx="60" ry="7"/>
    ${place(mascot({ mood: 'delighted', holding: 'globe' }), 60, 80, 200)}
  </svg>`,
  'assets/svg/dalvor.svg': picture('shield'),
});
