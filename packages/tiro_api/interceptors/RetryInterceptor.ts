/*
 * Catches a failed request, waits a moment and sends it again through the same client. If that
 * succeeds, the caller gets its reply as if nothing had happened; if not, the first error.
 */
import { wait } from 'sarvo_bloc';
import { Answer, type HttpClient, type HttpError, type HttpInterceptor } from 'sarvo_http';
import { withHeaders } from './withHeaders.ts';

const marker = 'x-retryrequestflag';

interface RetryOptions {
  readonly isConnected: () => Promise<boolean>;
  readonly random?: () => number;
}

/** Repeats a failed read once, after a short moment. Nothing else is repeated: it might happen twice. */
export class RetryInterceptor implements HttpInterceptor {
  readonly #client: HttpClient;
  readonly #isConnected: () => Promise<boolean>;
  readonly #random: () => number;

  constructor(client: HttpClient, { isConnected, random = Math.random }: RetryOptions) {
    this.#client = client;
    this.#isConnected = isConnected;
    this.#random = random;
  }

  async onError(error: HttpError): Promise<HttpError | Answer> {
    // The marker keeps a repeat that fails from being repeated in turn. The connection is asked
    // about last, when all else speaks for a repeat.
    if (marker in error.request.headers || !isRetryable(error) || !(await this.#isConnected())) return error;
    // Gives 100 to 499 ms, so that many devices don't all come back at the same moment.
    const delay = 100 + Math.floor(this.#random() * 400);
    await wait(delay);
    try {
      return new Answer(await this.#client.send(withHeaders(error.request, { [marker]: 'true' })));
    } catch {
      return error;
    }
  }
}

/**
 * A failure without a status counts as 0, so time-outs are not repeated. The banner path is
 * excepted for error statuses, not for a broken connection.
 */
function isRetryable({ kind, request, status = 0 }: HttpError): boolean {
  if (request.method !== 'GET') return false;
  return kind === 'connection' || (status >= 500 && request.path !== '/banner/dashboard');
}
