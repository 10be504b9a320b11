import type { EncodedBody } from './encodeBody.ts';
import type { HttpTimeouts } from './HttpRequest.ts';

/** What a connection leaves in its buffers at once; sending more takes noticeable time. */
const instantlySent = 64 * 1024;

/** The limits that can be kept over `fetch`, which is silent until the reply begins. */
export function fetchTimeouts({ connect = 0, send = 0, receive = 0 }: HttpTimeouts, body?: EncodedBody) {
  const untilReplyBegins = Math.max(connect, receive);
  const isUpload = body && (body.content instanceof FormData || body.content.length > instantlySent);
  return {
    untilReplyBegins: isUpload && send ? send + untilReplyBegins : untilReplyBegins,
    whenNoReplyBegins: isUpload ? ('sendTimeout' as const) : ('connectTimeout' as const),
    untilNextPart: receive,
  };
}
