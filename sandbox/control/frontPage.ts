import { Hono } from 'hono';
import type { Endpoint } from 'sarvo_api';
import * as selfcareapi from 'selfcareapi';
import { prospects } from '../customers/prospects.ts';
import type { SandboxEnv } from '../SandboxEnv.ts';

/** What the lender's back-end still has to learn. */
const proposed = Object.values<{ readonly endpoints: Readonly<Record<string, Endpoint>> }>(selfcareapi)
  .flatMap(({ endpoints }) => Object.values(endpoints))
  .filter(({ table }) => table.isProposed)
  .map(({ method, path }) => `${method.padEnd(6)}  ${path}`);

/** For whoever tries the app by hand: whom to sign in as, and the codes that no phone received. */
export const frontPage = new Hono<SandboxEnv>().get('/', (c) => {
  const { codes, identity } = c.var.world;
  const accounts = identity.accounts.map(
    (it) => `${it.phoneNumber}  ${it.username.padEnd(16)}${it.password.padEnd(12)}${it.situation}`,
  );
  const sent = codes.sent.map((it) => `${it.recipient}  ${it.code}`).reverse();
  c.header('Refresh', '2');
  return c.text(
    [
      'Accounts: phone number, user name, password',
      ...accounts,
      '',
      `Customers without an account: ${prospects.map((it) => it.phoneNumber).join(', ')}`,
      '',
      'One-time codes, the latest first',
      ...sent,
      '',
      'Endpoints that are proposed here, and not agreed on with the lender',
      ...proposed,
    ].join('\n'),
  );
});
