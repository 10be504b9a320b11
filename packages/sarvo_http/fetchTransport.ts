/*
 * Sends a request with `fetch` and turns what comes back into an `HttpResponse` or an `HttpError`.
 * One `RequestLimits` covers the exchange from sending to the last byte, and `readReply` gets a
 * callback that allows more time as data arrives. The requested type and the content type decide
 * between bytes, text and parsed JSON. Failures on the way meet in one `catch`, and `finally`
 * clears up after success and failure alike.
 */
import { changesUnderWay, noteFailure } from 'sarvo_core';
import { encodeBody } from './encodeBody.ts';
import { fetchTimeouts } from './fetchTimeouts.ts';
import { HttpError, isConnectionLost } from './HttpError.ts';
import type { HttpRequest, HttpResponse } from './HttpRequest.ts';
import type { HttpTransport } from './HttpTransport.ts';
import { isPage } from './isPage.ts';
import { parseJson } from './json/index.ts';
import { RequestLimits } from './RequestLimits.ts';
import { requestUrl } from './requestUrl.ts';

/** Sends through the platform's `fetch`, by way of a relay where one is given. */
export function fetchTransport(relay = ''): HttpTransport {
  const prefix = relay === '' ? '' : `${relay.includes('://') ? relay : `http://${relay}`}/`;
  return async (request) => {
    const body = request.body && encodeBody(request.body);
    const timeouts = fetchTimeouts(request.timeouts, body);
    const limits = new RequestLimits(request);
    if (request.method !== 'GET') changesUnderWay.add(limits);
    try {
      limits.allow(timeouts.untilReplyBegins, timeouts.whenNoReplyBegins);
      const reply = await fetch(prefix + requestUrl(request), {
        method: request.method,
        headers: body?.contentType
          ? { 'content-type': body.contentType, ...request.headers }
          : request.headers,
        body: body?.content,
        signal: limits.signal,
        // The customer is known by a token alone, and no reply may stay on the device's disk.
        credentials: 'omit',
        cache: 'no-store',
      });
      // Text gets this allowance once, for its whole body; bytes get it anew with every part.
      const onPart = () => limits.allow(timeouts.untilNextPart, 'receiveTimeout');
      onPart();
      const response = await readReply(reply, request, onPart);
      if (!reply.ok) noteFailure(false);
      return response;
    } catch (error) {
      // An `HttpError` from `readReply` passes unchanged. Otherwise the limits' own error goes
      // before the raw one, which survives only as the `cause` of a `connection` error.
      const failure =
        error instanceof HttpError
          ? error
          : (limits.error ?? new HttpError('connection', request, { cause: error }));
      if (failure.kind !== 'cancel') noteFailure(isConnectionLost(failure));
      throw failure;
    } finally {
      changesUnderWay.delete(limits);
      limits.end();
    }
  };
}

async function readReply(reply: Response, request: HttpRequest, onPart: () => void): Promise<HttpResponse> {
  const headers: Record<string, string> = {};
  // `Headers` hands out names in lower case, which the look-ups of `content-type` rely on.
  reply.headers.forEach((value, name) => {
    headers[name] = value;
  });
  const response = { request, status: reply.status, headers };
  const type = headers['content-type'] ?? '';
  // HTML is read as text even where bytes were asked for, so that `isPage` can recognise it.
  if (request.responseType === 'bytes' && !type.includes('html'))
    return { ...response, body: await readBytes(reply, onPart) };
  const text = await reply.text();
  const answer = { ...response, body: text };
  const isFromElsewhere = isPage(answer);
  // Whatever it says, the back-end has not.
  if (isFromElsewhere && reply.ok)
    throw new HttpError('connection', request, { response: { ...response, body: '' } });
  if (text === '' || isFromElsewhere || !type.includes('json')) return answer;
  try {
    return { ...response, body: parseJson(text) };
  } catch {
    // A caller that wants no body is not failed by a broken one, provided the status is a success.
    if (request.responseType === 'none' && reply.ok) return answer;
    // The parser's own error may quote the reply.
    throw new HttpError('other', request, { response: { ...response, body: '' } });
  }
}

/** A long download may go on as long as something arrives. */
async function readBytes(reply: Response, onPart: () => void): Promise<Uint8Array> {
  if (reply.body === null) return new Uint8Array(await reply.arrayBuffer());
  const parts: Uint8Array[] = [];
  const reader = reply.body.getReader();
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    parts.push(part.value);
    onPart();
  }
  const bytes = new Uint8Array(parts.reduce((length, part) => length + part.length, 0));
  let offset = 0;
  for (const part of parts) {
    bytes.set(part, offset);
    offset += part.length;
  }
  return bytes;
}
