/*
 * Registers the package's three images under their asset paths as soon as the module is imported.
 */
import { picture, registerPictures } from 'sarvo_ui';

const ground = { hasGround: true };

registerPictures('tiro_direct_debit', {
  'assets/images/bank.svg': picture('bank'),
  'assets/images/icon_document.svg': picture('document', ground),
  'assets/images/icon_upload_document.svg': picture('camera', ground),
});
