/*
 * Registers the repair picture for TechnicalError when it is imported.
 */
import { mascot, registerPictures } from 'sarvo_ui';

registerPictures('tiro_personal', {
  'assets/icons/repair.svg': mascot({ mood: 'unsure', holding: 'wrench' }),
});
