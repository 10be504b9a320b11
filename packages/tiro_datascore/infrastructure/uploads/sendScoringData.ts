import { gzipSync, strToU8 } from 'fflate';
import type { HttpClient } from 'sarvo_http';
import type { ScoringUpload } from '../../domain/IScoringDevice.ts';

export const uploadPaths = {
  current: 'v2/datascore/collector/upload-data',
  /** Only developers still use it. */
  older: 'uploadData',
} as const;

/** Gives what the back-end answers, which is nothing where it did not take the data. */
export async function sendScoringData(
  client: HttpClient,
  path: string,
  { data, isInsider, accessToken }: Partial<ScoringUpload> & Pick<ScoringUpload, 'data' | 'isInsider'>,
  signal?: AbortSignal,
): Promise<string> {
  const { body } = await client.send({
    method: 'POST',
    baseUrl: client.options.baseUrl,
    path,
    query: [],
    headers: {
      ...(accessToken !== undefined && { authorization: `Bearer ${accessToken}` }),
      ...client.options.headers,
      'x-test': String(isInsider),
      'content-encoding': 'gzip',
      accept: 'application/gzip',
    },
    body: { kind: 'bytes', bytes: gzipSync(strToU8(data)), contentType: 'application/octet-stream' },
    // Any text will do, whatever its type says.
    responseType: 'none',
    timeouts: client.options.timeouts,
    extra: {},
    ...(signal && { signal }),
    disclosure: { path },
  });
  return typeof body === 'string' ? body : JSON.stringify(body);
}
