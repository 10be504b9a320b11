import type { HttpBody } from 'sarvo_http';
import type { FormFile } from '../codec/binary.ts';
import type { Fields } from '../codec/fields.ts';
import type { Endpoint } from './Endpoint.ts';
import { type Arguments, toTexts } from './toTexts.ts';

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
    if (field.kind !== 'file')
      for (const [wireName, text] of toTexts({ [name]: field }, values)) form.append(wireName, text);
    else await appendFile(form, field.wireName ?? name, values[name] as FormFile);
  }
  return form;
}

async function appendFile(form: FormData, name: string, file: FormFile): Promise<void> {
  const type = file.type ?? 'application/octet-stream';
  if (typeof file.content === 'string' && navigator.product === 'ReactNative') {
    const { readAsStringAsync } = await import('expo-file-system/legacy');
    const { fromBase64 } = await import('sarvo_shared_core');
    const content = fromBase64(await readAsStringAsync(file.content, { encoding: 'base64' }));
    // Expo's `fetch` refuses the address of a file, and takes whatever can tell its bytes.
    form.append(name, { name: file.name, type, bytes: async () => content } as unknown as Blob);
    return;
  }
  const blob = typeof file.content === 'string' ? await (await fetch(file.content)).blob() : file.content;
  form.append(name, new File([blob], file.name, { type }));
}
