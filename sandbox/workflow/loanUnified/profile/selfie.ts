/*
 * Asks for a portrait photo. The elements are built per flow because they carry its id, and the
 * complaint hangs on `imageId`, not on `documentUploaded`.
 */
import { flag, text } from '../../Field.ts';
import { needs } from '../../Journey.ts';
import { section } from './section.ts';

const imageId = text();
const documentUploaded = flag();

export const selfie = section(
  'selfie',
  ({ id }) => ({
    documentUploaded,
    flowInstanceId: id,
    flowStage: 'BOD1',
    image: { '@name': 'image', id: 'selfieImage', imageId },
  }),
  needs(imageId, 'Vui lòng chụp ảnh chân dung', 'Please take a selfie'),
);
