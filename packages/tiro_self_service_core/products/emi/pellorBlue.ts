import { argb } from 'sarvo_ui';

/** Fills the app bars of a Pellor card's history and papers. */
export const pellorBlue = argb(0xff0077c8);
