/*
 * Picks a request's body by the endpoint's method and table: none for GET, otherwise a form, a
 * multipart form or JSON. Text fields are turned into texts by `toTexts`; a file's content is
 * first loaded where it is given as an address.
 */
import type { HttpBody } from 'sarvo_http';
import type { FormFile } from '../codec/binary.ts';
import type { Fields } from '../codec/fields.ts';
import type { Endpoint } from './Endpoint.ts';
import { type Arguments, toTexts } from './toTexts.ts';

/**
 * The order of the checks decides: `form` goes before `parts`, and both before `body`. Without any
 * of them an empty JSON object is sent.
 */
export async function toBody({ method, table }: Endpoint, values: Arguments): Promise<HttpBody | undefined> {
  if (method === 'GET') return undefined;
  if (table.form) return { kind: 'form', fields: Object.fromEntries(toTexts(table.form, values)) };
  if (table.parts) return { kind: 'multipart', data: await toFormData(table.parts, values) };
  if (!table.body) return { kind: 'json', value: {} };
  const codec = 'optional' in table.body ? table.body.optional : table.body;
  return { kind: 'json', value: values.body === undefined ? {} : codec.toJson(values.body) };
}

async function toFormData(parts: Fields, values: Arguments): Promise<FormData> {
  const form = new FormData();
  for (const [name, field] of Object.entries(parts)) {
    // Each field is finished before the next begins, so the parts keep the table's order even
    // where a file has to be loaded.
    if (field.kind !== 'file')
      for (const [wireName, text] of toTexts({ [name]: field }, values)) form.append(wireName, text);
    else await appendFile(form, field.wireName ?? name, values[name] as FormFile);
  }
  return form;
}

async function appendFile(form: FormData, name: string, file: FormFile): Promise<void> {
  const { content, type = 'application/octet-stream' } = file;
  if (navigator.product === 'ReactNative' && !(content instanceof Blob)) {
    // Loaded before it is appended, so an unreadable file rejects here and not in the middle of
    // sending.
    const bytes = typeof content === 'string' ? await readFile(content) : content;
    // Expo's `fetch` refuses the address of a file, and takes whatever can tell its bytes.
    form.append(name, { name: file.name, type, bytes: async () => bytes } as unknown as Blob);
    return;
  }
  const part = typeof content === 'string' ? await (await fetch(content)).blob() : content;
  // The wrapping `File` sets name and type, whatever type a given `Blob` had.
  form.append(name, new File([part], file.name, { type }));
}

async function readFile(path: string): Promise<Uint8Array> {
  // Imported on demand, as only the React Native branch needs it.
  const { File } = await import('expo-file-system');
  return new File(path).bytes();
}
