import { HttpError, type HttpErrorKind } from './HttpError.ts';
import type { HttpRequest } from './HttpRequest.ts';

/** Ends a running request when its caller calls it off or when the time for its current step is over. */
export class RequestLimits {
  readonly #request: HttpRequest;
  readonly #controller = new AbortController();
  readonly #onCancel = () => this.#stop('cancel', this.#request.signal?.reason);
  #timer: ReturnType<typeof setTimeout> | undefined;
  #error: HttpError | undefined;

  constructor(request: HttpRequest) {
    this.#request = request;
    if (request.signal?.aborted) this.#onCancel();
    else request.signal?.addEventListener('abort', this.#onCancel);
  }

  get signal(): AbortSignal {
    return this.#controller.signal;
  }

  /** Why the request was ended, if it was. */
  get error(): HttpError | undefined {
    return this.#error;
  }

  /** Replaces the time that is left; 0 sets no limit. */
  allow(milliseconds: number, kind: HttpErrorKind): void {
    clearTimeout(this.#timer);
    if (milliseconds > 0) this.#timer = setTimeout(() => this.#stop(kind), milliseconds);
  }

  end(): void {
    clearTimeout(this.#timer);
    this.#request.signal?.removeEventListener('abort', this.#onCancel);
  }

  #stop(kind: HttpErrorKind, cause?: unknown): void {
    this.#error ??= new HttpError(kind, this.#request, { cause });
    this.#controller.abort();
  }
}
