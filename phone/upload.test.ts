/*
 * Builds a multipart body with the app's own toBody and turns it into bytes with Expo's converter,
 * to see that both kinds of file arrive whole. One photo is given by its path on disk and one file
 * as bytes in memory.
 */
import { writeFileSync } from 'node:fs';
import { expect, test } from '@jest/globals';
import { toBody } from '../packages/sarvo_api/endpoint/toBody';
import { file, post, text } from '../packages/sarvo_api/index';

const modules = `${process.cwd()}/node_modules`;

test('files are taken by the phone’s network layer, whether they lie there or in memory', async () => {
  const { default: PhoneFormData } = require(`${modules}/react-native/Libraries/Network/FormData`);
  PhoneFormData.prototype.entries = function entries() {
    return this._parts;
  };
  // toBody has to find React Native's form and navigator, so both are set before it is called.
  Object.assign(globalThis, { FormData: PhoneFormData, navigator: { product: 'ReactNative' } });
  const content = `${phone.folder}/card.jpg`;
  writeFileSync(content, 'the picture');

  const upload = post('/upload', { parts: { stage: text, photo: file, found: file }, reply: text });
  const body = await toBody(upload, {
    stage: 'front',
    photo: { name: 'card.jpg', content },
    found: { name: 'found.json', type: 'application/json', content: new TextEncoder().encode('{}') },
  });
  // Besides failing early, this tells TypeScript that the body has form data.
  if (body?.kind !== 'multipart') throw new Error('This is no form');
  const { convertFormDataAsync } = require(`${modules}/expo/build/winter/fetch/convertFormData`);
  // A fixed boundary makes the bytes predictable, so they can be compared as one text. The photo
  // has no type and is sent as application/octet-stream.
  const sent = await convertFormDataAsync(body.data, '#');
  expect(new TextDecoder().decode(sent.body)).toBe(
    [
      '--#\r\ncontent-disposition: form-data; name="stage"\r\n\r\nfront\r\n',
      '--#\r\ncontent-disposition: form-data; name="photo"; filename="card.jpg"\r\n',
      'content-type: application/octet-stream\r\n\r\nthe picture\r\n',
      '--#\r\ncontent-disposition: form-data; name="found"; filename="found.json"\r\n',
      'content-type: application/json\r\n\r\n{}\r\n--#--\r\n',
    ].join(''),
  );
});
