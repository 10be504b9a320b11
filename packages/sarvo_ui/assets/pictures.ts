/*
 * Registers this package's pictures under their asset paths as a side effect of being imported;
 * there is nothing to call.
 */
import { registerPictures } from '../widgets/images/assets.ts';
import { languagePictures } from './languages.ts';

registerPictures('sarvo_ui', {
  ...languagePictures,
  'assets/images/placeholder.svg': `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">
    <path d="M0 0h100v100H0z" fill="#EDEDED"/>
    <path d="M28 66l14-17 10 11 8-8 12 14Z" fill="#D1D1D1"/><circle cx="62" cy="39" r="6" fill="#D1D1D1"/>
  </svg>`,
});
