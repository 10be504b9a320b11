/*
 * Checks `isKnown` for a card inside the account verification, with the same number and picture in
 * each case. Only a card that is to be photographed again and is not completed counts as unknown,
 * even though its number is in the form.
 */
import { JsonFormManager } from 'dynamic_forms';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test } from 'vitest';
import { AccountVerification } from '../../domain/elements/AccountVerification.ts';
import { Image } from '../../domain/elements/Image.ts';
import { IdCard } from '../../domain/idCard/IdCard.ts';
import { isKnown } from './cardScreenOf.ts';

test.each([
  ['is missing, though it was confirmed before', { reuploadDocuments: false, isCompleted: false }, true],
  ['has to be photographed anew', { reuploadDocuments: true, isCompleted: false }, false],
  ['was photographed anew', { reuploadDocuments: true, isCompleted: true }, true],
])('before the contract, a card that %s', (_, { reuploadDocuments, isCompleted }, expected) => {
  const forms = new JsonFormManager(recordingLogger());
  const image = { '@name': 'image', id: 'picture', imageId: 'image-1' };
  const card = { '@name': 'idCard', id: 'card', idNumber: '079095000017', isCompleted, image };
  // `reuploadDocuments` belongs to the verification and not to the card, so the card has to be
  // nested in it.
  const verification = {
    '@name': 'accountVerification',
    id: 'verification',
    reuploadDocuments,
    items: [card],
  };
  forms.init(JSON.stringify(verification), [AccountVerification, IdCard, Image]);
  // The root of the form is the verification, hence the card is fetched by its id.
  expect(isKnown(forms.formElementMap.get('card') as IdCard)).toBe(expected);
});
