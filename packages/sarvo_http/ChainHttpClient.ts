import type { HttpClient, HttpClientOptions } from './HttpClient.ts';
import { HttpError } from './HttpError.ts';
import { Answer, type HttpInterceptor } from './HttpInterceptor.ts';
import type { HttpRequest, HttpResponse } from './HttpRequest.ts';
import type { HttpTransport } from './HttpTransport.ts';

/** Sends each request through an ordered chain of interceptors. Sending one again runs the whole chain again. */
export class ChainHttpClient implements HttpClient {
  readonly options: HttpClientOptions;
  /** Requests under way keep the transport and the chain that they began with. */
  transport: HttpTransport;
  interceptors: readonly HttpInterceptor[] = [];

  constructor(options: HttpClientOptions, transport: HttpTransport) {
    this.options = options;
    this.transport = transport;
  }

  async send(request: HttpRequest): Promise<HttpResponse> {
    const { interceptors, transport } = this;
    try {
      let sent = request;
      for (const interceptor of interceptors) {
        if (interceptor.onRequest === undefined) continue;
        const step = interceptor.onRequest(sent);
        const next = step instanceof Promise ? await step : step;
        if (next instanceof Answer) return next.response;
        sent = next;
      }
      const outcome = await exchange(sent, transport);
      return await (outcome instanceof HttpError
        ? runErrorPhase(outcome, interceptors)
        : runResponsePhase(outcome, interceptors));
    } catch (error) {
      throw asHttpError(error, request);
    }
  }
}

async function exchange(request: HttpRequest, transport: HttpTransport): Promise<HttpResponse | HttpError> {
  try {
    const response = await transport(request);
    return isAccepted(response) ? response : new HttpError('response', request, { response });
  } catch (error) {
    return asHttpError(error, request);
  }
}

function isAccepted({ status, request }: HttpResponse): boolean {
  return request.accepts?.includes(status) ?? (status >= 200 && status < 300);
}

async function runResponsePhase(
  received: HttpResponse,
  interceptors: readonly HttpInterceptor[],
): Promise<HttpResponse> {
  let response = received;
  for (const interceptor of interceptors) {
    if (interceptor.onResponse === undefined) continue;
    const step = interceptor.onResponse(response);
    const next = step instanceof Promise ? await step : step;
    if (next instanceof Answer) return next.response;
    response = next;
  }
  return response;
}

async function runErrorPhase(
  received: HttpError,
  interceptors: readonly HttpInterceptor[],
): Promise<HttpResponse> {
  let error = received;
  for (const interceptor of interceptors) {
    if (interceptor.onError === undefined) continue;
    const next = await interceptor.onError(error);
    if (next instanceof Answer) return next.response;
    error = next;
  }
  throw error;
}

function asHttpError(error: unknown, request: HttpRequest): HttpError {
  return error instanceof HttpError ? error : new HttpError('other', request, { cause: error });
}
