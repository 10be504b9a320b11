/*
 * Registers this package's drawings as SVG texts under their asset paths. It exports nothing:
 * importing it is what makes the drawings available.
 */
import { picture, registerPictures } from 'sarvo_ui';

/**
 * Set on the group, so the face and the thing on it share these lines unless a path sets its own.
 */
const ink = 'stroke="#383838" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"';

/** A face with something on it that must come off. */
const without = (thing: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64">
  <g ${ink} fill="#FFFFFF">
    <path d="M10 60c2-10 11-14 22-14s20 4 22 14Z"/>
    <path d="M32 10c10 0 16 7 16 17s-6 21-16 21-16-11-16-21 6-17 16-17Z"/>
    <path fill="none" d="M26 40c3 3 9 3 12 0"/><path stroke-width="3" d="M25 27v.5M39 27v.5"/>
    ${thing}
  </g>
  <circle cx="50" cy="50" r="10" fill="#E11931" stroke="#FFFFFF" stroke-width="2"/>
  <path d="M46 46l8 8M54 46l-8 8" fill="none" stroke="#FFFFFF" stroke-width="2.5" stroke-linecap="round"/>
</svg>`;

// Things are drawn in the face's 64 by 64 space, over the face and under the red badge. That order
// lets the mask's fill cover the mouth.
registerPictures('tiro_innovatrics', {
  'assets/svg/camera_access.svg': picture('camera', { badge: 'cross', hasGround: true }),
  'assets/svg/selfie.svg': picture('person', { hasGround: true }),
  'assets/svg/no_sunglasses.svg': without(
    '<path fill="#383838" d="M18 24h12v4a6 6 0 0 1-12 0ZM34 24h12v4a6 6 0 0 1-12 0ZM30 25h4"/>',
  ),
  'assets/svg/no_facemask.svg': without(
    '<path fill="#F0F7FC" d="M16 31c9 4 23 4 32 0-1 9-8 17-16 17s-15-8-16-17Z"/>',
  ),
  'assets/svg/no_cap.svg': without('<path fill="#E11931" d="M15 21C15 4 49 4 49 21ZM49 21h9"/>'),
});
