/*
 * Registers the package's pictures as SVG text under their asset names. This happens as a side
 * effect of the import, so a widget that asks for one by name imports this module first, as
 * WelcomeIllustration does.
 */
import { type Motif, mascot, picture, place, registerPictures } from 'sarvo_ui';

/**
 * Leaves out the stroke width, which the path that uses it sets itself.
 */
const pen = 'fill="none" stroke="#E11931" stroke-linecap="round" stroke-linejoin="round"';

const thing = (motif: Motif, x: number, y: number) => place(picture(motif), x, y, 56);

// The keys are what widgets pass as `name`: rename one here and its users have to follow.
registerPictures('tiro_auth', {
  /** The lender's name. */
  'assets/svg/tarvel_one_line.svg': `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 71 24">
    <path d="M2 3.500h13M8.500 3.500V20M27 9v11M27 14.500a5 5 0 1 1-10 0 5 5 0 0 1 10 0ZM32 9v11M32 14c0-3 2-5 4.500-4.800M40 9l4.500 11L49 9M52.500 14.500h9.200a4.600 4.800 0 1 0-1.500 3.900M67.500 2v18"
      ${pen} stroke-width="3"/>
  </svg>`,
  'assets/svg/auth_logo.svg': `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 350 200">
    <ellipse fill="#F0F7FC" cx="175" cy="112" rx="172" ry="86"/>
    ${thing('wallet', 44, 92)}${thing('coins', 76, 26)}${thing('card', 218, 26)}${thing('shield', 250, 92)}
    ${place(mascot({ holding: 'phone' }), 95, 32, 160)}
  </svg>`,
  'assets/svg/forgot_username.svg': picture('person'),
  'assets/svg/forgot_password.svg': picture('lock'),
  'assets/svg/contact_support.svg': picture('headset'),
  'assets/mascot/mascot_smile.svg': mascot(),
  'assets/mascot/mascot_surprise.svg': mascot({ mood: 'unsure', arms: 'up' }),
  'assets/mascot/mascot_wave.svg': mascot({ mood: 'delighted', arms: 'up' }),
});
