/*
 * Lets tests steer and inspect a local back-end over HTTP. `control` is the base: resetting,
 * moving the clock and reading codes or logged requests all go through it to the server's sandbox
 * paths. `prove` combines it with the app's own API client, and `grants` counts within what
 * `requests` returns.
 */
import { OTPv2Api, type OtpRecipientType, type OtpRequestType } from 'mobilecommonapi';
import type { ServiceLocator } from 'sarvo_core';

interface Recipient {
  readonly recipient: string;
  readonly recipientType?: OtpRecipientType;
  readonly otpType: OtpRequestType;
}

interface LoggedRequest {
  readonly method: string;
  readonly path: string;
  readonly query: Readonly<Record<string, string>>;
  readonly headers: Readonly<Record<string, string>>;
  readonly body?: string;
  readonly status: number;
  readonly malformed?: string;
}

/** A local back-end of the test's own: `new TestBackEnd(await createSandbox().listen())`. */
export class TestBackEnd {
  readonly #server: { readonly url: string; close(): Promise<void> };

  constructor(server: { readonly url: string; close(): Promise<void> }) {
    this.#server = server;
  }

  get url(): string {
    return `${this.#server.url}/`;
  }

  stop = () => this.#server.close();

  /** Something behind the scenes: see the sandbox's README. */
  async control(call: string, body?: object): Promise<unknown> {
    // 'POST clock' becomes a POST to sandbox/clock under the server's URL, so a call needs exactly
    // one space between method and path.
    const [method, path] = call.split(' ');
    const answer = await fetch(`${this.url}sandbox/${path}`, { method, body: body && JSON.stringify(body) });
    const text = await answer.text();
    // An empty reply is handled apart because `JSON.parse` throws on it.
    return text === '' ? undefined : JSON.parse(text);
  }

  /** Has a one-time code sent, reads it and gives the token that proves it. */
  async prove(locator: ServiceLocator, recipient: Recipient): Promise<string> {
    const codes = locator.get(OTPv2Api);
    const body = { recipientType: 'phoneNumber' as const, ...recipient };
    const { sessionId } = await codes.commonOtpV2GeneratePost({ body });
    const sent = (await this.control('GET codes')) as readonly { readonly code: string }[];
    // Takes the last code listed, without matching it to the session, so proofs should run one
    // after another.
    const answer = await codes.commonOtpV2ValidatePost({ body: { sessionId, code: sent.at(-1)?.code } });
    return answer.validationToken ?? '';
  }

  reset = () => this.control('POST reset');

  /**
   * Moves the back-end's clock by 601 seconds, which spares the test the wait.
   */
  expireTokens = () => this.control('POST clock', { advanceSeconds: 601 });

  async requests(path = ''): Promise<readonly LoggedRequest[]> {
    const all = (await this.control('GET requests')) as readonly LoggedRequest[];
    return all.filter((request) => request.path.startsWith(path));
  }

  /** How many token requests of a kind there were. */
  async grants(type: string): Promise<number> {
    const requests = await this.requests('/connect/token');
    // The body is read as a form, so 'grant_type=refresh_token' counts for 'refresh_token'. Status
    // is not looked at: refused requests count too.
    return requests.filter(({ body }) => new URLSearchParams(body).get('grant_type') === type).length;
  }
}
