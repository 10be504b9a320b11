import type { FormFile } from 'sarvo_api';
import { fromBase64 } from 'sarvo_shared_core';

/** The signature, as it is uploaded. */
export function withSignatureFile<T>(signature: string, use: (file: FormFile) => Promise<T>): Promise<T> {
  const type = 'image/png';
  const content = new Blob([fromBase64(signature.replace(/^.*,/s, ''))], { type });
  return use({ name: 'sign.png', content, type });
}
