/*
 * Drives a sandbox in memory for tests, without a network port. Both call and grant go through
 * send, which hands a Request straight to the sandbox and parses the reply. A successful grant
 * stores the token that later calls carry.
 */
import { createSandbox } from '../createSandbox.ts';
import { settings } from '../settings.ts';

interface Answer {
  readonly status: number;
  // Tests read replies freely; what they find is what they check.
  readonly body: Record<string, unknown>;
}

const client = { client_id: settings.clientId, client_secret: settings.clientSecret };

/** Calls a sandbox of its own, in the same process, as one device. */
export class TestClient {
  readonly sandbox = createSandbox();
  /**
   * Empty until a grant succeeds; calls before that send a bearer header without a token.
   */
  token = '';

  async call(method: string, path: string, body?: unknown): Promise<Answer> {
    return this.send(path, {
      method,
      body: body === undefined ? undefined : JSON.stringify(body),
      headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${this.token}` },
    });
  }

  async grant(grant_type: string, form: Record<string, string>): Promise<Answer> {
    // The form is spread after these, so a test can override any of them.
    const common = { ...client, grant_type, update_claims: 'false', includeCurrentUser: 'true' };
    const answer = await this.send('/connect/token', {
      method: 'POST',
      body: new URLSearchParams({ ...common, ...form }),
    });
    // A refused grant leaves the earlier token in use.
    if (answer.status === 200) this.token = String(answer.body.access_token);
    return answer;
  }

  /** Has a code sent, reads it and returns the token that proves it. */
  async proveByCode(recipient: string, otpType: string, recipientType = 'phoneNumber'): Promise<string> {
    const { body } = await this.call('POST', '/common/otp/v2/generate', {
      recipient,
      recipientType,
      otpType,
    });
    // The newest code is taken to be the one just sent, so no other may be requested in between.
    const code = await this.lastCode();
    const typed = { sessionId: body.sessionId, code, secret: null };
    return String((await this.call('POST', '/common/otp/v2/validate', typed)).body.validationToken);
  }

  async lastCode(): Promise<string> {
    const codes: unknown = (await this.call('GET', '/sandbox/codes')).body;
    return Array.isArray(codes) ? codes.at(-1).code : '';
  }

  private async send(path: string, init: RequestInit): Promise<Answer> {
    const response = await this.sandbox.fetch(new Request(`http://localhost${path}`, init));
    const text = await response.text();
    // Parsing an empty text would throw, so a reply without a body, such as a 204, becomes an
    // empty object.
    return { status: response.status, body: text ? JSON.parse(text) : {} };
  }
}
