import { JsonFormManager } from 'dynamic_forms';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test } from 'vitest';
import { AccountVerification } from '../../domain/elements/AccountVerification.ts';
import { Image } from '../../domain/elements/Image.ts';
import { Selfie } from '../../domain/selfie/Selfie.ts';
import { mayBeKept } from './selfieScreenOf.ts';

test.each([
  ['that is missing can be kept', false, { isCompleted: false }, true],
  ['that the lender has refused has to be taken anew', true, { isCompleted: false }, false],
  ['that was taken anew can be kept', true, { isCompleted: true }, true],
  ['of an application does for no signature', false, { flowStage: 'Signature' }, false],
  ['of the signature can be kept', false, { flowStage: 'Signature', documentUploaded: true }, true],
  [
    'of the signature that was refused has to be taken anew',
    true,
    { flowStage: 'Signature', documentUploaded: true },
    false,
  ],
])('before the contract, a selfie %s', (_, reuploadDocuments, properties, expected) => {
  const forms = new JsonFormManager(recordingLogger());
  const image = { '@name': 'image', id: 'picture', imageId: 'image-1' };
  const items = [{ '@name': 'selfie', id: 'selfie', image, ...properties }];
  const verification = { '@name': 'accountVerification', id: 'verification', reuploadDocuments, items };
  forms.init(JSON.stringify(verification), [AccountVerification, Selfie, Image]);
  expect(mayBeKept(forms.formElementMap.get('selfie') as Selfie)).toBe(expected);
});
