import { AuthenticationApi } from 'identityapi/authentication';
import { type Endpoint, model } from 'sarvo_api';
import { ChainHttpClient, fetchTransport, type HttpClient, HttpError } from 'sarvo_http';
import * as apis from 'selfcareapi';
import { afterAll, beforeAll, expect, it, test } from 'vitest';
import { createSandbox } from '../createSandbox.ts';
import { everything } from '../customers/everything.ts';
import { indian } from '../customers/indian.ts';
import { oneLoan } from '../customers/oneLoan.ts';
import { overdue } from '../customers/overdue.ts';
import { troubled } from '../customers/troubled.ts';
import { settings } from '../settings.ts';
import { TestClient } from '../testing/TestClient.ts';

interface AnyApi {
  readonly name: string;
  readonly endpoints: Readonly<Record<string, Endpoint>>;
  over(client: HttpClient): object;
}

const { url, close } = await createSandbox().listen();
let client: HttpClient;

beforeAll(async () => {
  const form = {
    client_id: settings.clientId,
    client_secret: settings.clientSecret,
    grant_type: 'password',
    username: everything.username,
    password: everything.password,
    device_id: 'test',
    update_claims: 'false',
    includeCurrentUser: 'false',
  };
  const reply = await fetch(`${url}/connect/token`, { method: 'POST', body: new URLSearchParams(form) });
  const authorization = `Bearer ${(await reply.json()).access_token}`;
  const headers = { authorization, 'content-type': 'application/json; charset=utf-8' };
  client = new ChainHttpClient({ baseUrl: `${url}/`, headers, timeouts: {} }, fetchTransport());
});
afterAll(close);

function exampleValues({ path, table }: Endpoint) {
  const names = [...path.matchAll(/\{(\w+)\}/g)].map(([, name]) => [name, '1']);
  const body = table.body && 'optional' in table.body ? table.body.optional : table.body;
  return {
    ...Object.fromEntries(names),
    ...model({ ...table.path, ...table.query, ...table.headers, ...table.form, ...table.parts }).example(),
    ...(body && { body: body.example() }),
  };
}

const rows = Object.values<AnyApi>(apis).flatMap((api) =>
  Object.entries(api.endpoints).map(([name, endpoint]) => ({ name, endpoint, api })),
);

test.each(rows)('$name is served', async ({ name, endpoint, api }) => {
  const operations = api.over(client) as Record<string, (values: object) => Promise<unknown>>;
  const status = await operations[name]?.(exampleValues(endpoint)).then(
    () => 200,
    (error) => (error instanceof HttpError ? error.response?.status : error),
  );
  // The example may name a contract that is not the customer's, or ask for too little.
  expect([200, 400, 403, 404, 409, 412, 422]).toContain(status);
});

it('finds nothing wrong with what the app’s own client sends', async () => {
  const log = await (await fetch(`${url}/sandbox/requests`)).json();
  expect(log.filter((it: { malformed?: string }) => it.malformed)).toEqual([]);
});

it('tells the same of a contract wherever it is asked', async () => {
  const overview = (await apis.SalesApi.over(client).v2ContractsOverviewDetailsGet()).read();
  const loan = overview.loanContracts?.find((it) => it.contractStatus === 'active');
  const contractNumber = loan?.contractNumber ?? '';
  const detail = (
    await apis.LoansApi.over(client).v2LoansContractNumberCardOverviewDetailGet({ contractNumber })
  ).read();
  expect(detail.nextInstallment).toEqual(loan?.dueAmount);

  const pay = { contractNumber, amount: detail.nextInstallment, currencyCode: 'VND' };
  const payments = apis.VnRepaymentTxnApi.over(client);
  const { repaymentInfo } = await payments.createZalopayRepaymentTransaction({
    body: { repaymentInfo: pay },
  });
  const transactionId = repaymentInfo?.kubTransactionId ?? '';
  await fetch(`${url}/pay/${transactionId}/paid`, { method: 'POST' });
  expect((await payments.getRepaymentTransaction({ transactionId })).paymentStatus).toBe('Success');
  const { loanContracts } = await apis.RepaymentApi.over(client).getRepaymentContracts();
  const payable = loanContracts?.find((it) => it.contractNumber === contractNumber);
  expect(payable?.dueAmount, 'The next instalment').toEqual(detail.nextInstallment);
  expect(payable?.dueDate).not.toEqual(detail.nextPaymentDueDate);
  const after = (
    await apis.LoansApi.over(client).v2LoansContractNumberCardOverviewDetailGet({ contractNumber })
  ).read();
  expect(after.outstandingRepaymentAmount).toEqual(
    detail.outstandingRepaymentAmount?.minus(detail.nextInstallment ?? 0),
  );
  const cards = (await apis.SalesApi.over(client).v2ContractsOverviewDetailsGet()).read().loanContracts;
  const card = cards?.find((it) => it.contractNumber === contractNumber);
  expect(card?.paidInstalmentsCount).toBe((loan?.paidInstalmentsCount ?? 0) + 1);
  expect(after.fullyPaidInstallmentsCount).toBe(card?.paidInstalmentsCount);
});

it('calls nothing overdue that is paid', async () => {
  const phone = new TestClient();
  const { username, password, loans: [loan] = [] } = overdue;
  await phone.grant('password', { username, password, device_id: 'test' });
  const told = async () => {
    const { loanContracts } = (await phone.call('GET', '/repayment/contracts')).body;
    const path = `/v2/loans/${loan?.contractNumber}/card-overview/detail`;
    const { installments } = (await phone.call('GET', path)).body;
    const [{ dpd }] = loanContracts as [{ dpd: number }];
    const statuses = (installments as { statusV2: string }[]).map(({ statusV2 }) => statusV2);
    return { isLate: dpd > 0, next: statuses.find((it) => it !== 'paid') };
  };
  expect(await told()).toEqual({ isLate: true, next: 'overdue' });
  const { contractNumber, instalment: amount } = loan ?? {};
  await phone.call('POST', '/sandbox/repayments', { contractNumber, amount });
  expect(await told()).toEqual({ isLate: false, next: 'upcoming' });

  await phone.call('POST', '/sandbox/repayments', { contractNumber, amount: 1e9 });
  const { loanContracts } = (await phone.call('GET', '/repayment/contracts')).body;
  expect(loanContracts).not.toContainEqual(expect.objectContaining({ contractNumber }));
});

it('counts what a paid bill says of a plan as paid', async () => {
  const phone = new TestClient();
  const { username, password, accounts = [] } = everything;
  await phone.grant('password', { username, password, device_id: 'test' });
  const contractNumber = accounts.find(({ kind }) => kind === 'bnpl')?.accountNumber;
  const account = `/v2/bnpl/${contractNumber}`;
  const told = async () => {
    const { activeInstalmentPlans } = (await phone.call('GET', `${account}/installment-plans/list`)).body;
    return (activeInstalmentPlans as { paidInstallmentsCount: number }[]).map(
      (it) => it.paidInstallmentsCount,
    );
  };
  const before = await told();
  const { totalAmountDue: amount } = (await phone.call('GET', `${account}/card-overview/detail`)).body;
  await phone.call('POST', '/sandbox/repayments', { contractNumber, amount });
  expect(await told()).toEqual(before.map((paid) => paid + 1));
});

it('asks for all instalments that have fallen due by its clock, and then for the next', async () => {
  const phone = new TestClient();
  const { username, password, loans: [loan] = [] } = oneLoan;
  const { contractNumber = '', instalment = 0, dueIn = 0 } = loan ?? {};
  await phone.call('POST', '/sandbox/clock', { advanceSeconds: (dueIn + 40) * 24 * 60 * 60 });
  await phone.grant('password', { username, password, device_id: 'test' });
  const told = async () => {
    const { loanContracts } = (await phone.call('GET', '/repayment/contracts')).body;
    const [{ dueAmount, dpd }] = loanContracts as [{ dueAmount: number; dpd: number }];
    return { dueAmount, isLate: dpd > 0 };
  };
  expect(await told()).toEqual({ dueAmount: 2 * instalment, isLate: true });
  await phone.call('POST', '/sandbox/repayments', { contractNumber, amount: 2 * instalment });
  expect(await told()).toEqual({ dueAmount: instalment, isLate: false });
});

it.each(['creditCard', 'bnpl'] as const)(
  'asks as much for a late %s everywhere, until it is paid',
  async (kind) => {
    const phone = new TestClient();
    const { username, password, accounts = [] } = troubled;
    await phone.grant('password', { username, password, device_id: 'test' });
    const accountNumber = accounts.find((it) => it.kind === kind)?.accountNumber;
    const find = async (path: string) => {
      const { revolvingContracts } = (await phone.call('GET', path)).body;
      const all = revolvingContracts as Record<string, unknown>[];
      return all.find((it) => String(it.accountNumber) === accountNumber);
    };
    const told = async () => {
      const card = await find('/v2/contracts/overview/details');
      const payable = await find('/repayment/contracts');
      return { card: card?.dueAmount, payable: payable?.minimumDueAmount, isOverdue: card?.isOverdue };
    };
    const amount = kind === 'bnpl' ? 2_100_000 : 105_000;
    expect(await told()).toEqual({ card: amount, payable: amount, isOverdue: true });
    await phone.call('POST', '/sandbox/repayments', { contractNumber: accountNumber, amount });
    expect(await told()).toEqual({ card: 0, payable: 0, isOverdue: false });
  },
);

it('pages through the purchases of an account whose number JavaScript cannot hold', async () => {
  const bnpl = everything.accounts?.find((it) => it.kind === 'bnpl');
  const page = async (skipBeforeId?: string) =>
    (
      await apis.BNPLApi.over(client).v2BnplAccountNumberHistoryTransactionsGet({
        accountNumber: bnpl?.accountNumber ?? '',
        pageSize: 1,
        skipBeforeId,
      })
    ).read().transactions ?? [];
  const [first] = await page();
  const [second] = await page(first?.id);
  expect([first?.merchant, second?.merchant]).toEqual(bnpl?.purchases.map((it) => it.merchant));
  expect(await page(second?.id)).toEqual([]);
});

it('lets the accounts of India fall due by its clock too', async () => {
  const phone = new TestClient();
  const { username, password, lumars = [], emis = [] } = indian;
  const days = Math.max(...[...lumars, ...emis].map(({ dueIn }) => dueIn)) + 1;
  await phone.call('POST', '/sandbox/clock', { advanceSeconds: days * 24 * 60 * 60 });
  await phone.grant('password', { username, password, device_id: 'test' });
  const { revolvingContracts } = (await phone.call('GET', '/v2/contracts/overview/details')).body;
  expect((revolvingContracts as { isOverdue: boolean }[]).map((it) => it.isOverdue)).toEqual([true, true]);
});

it('lends money from a Lumar credit line to whoever proves their phone, as far as its limit goes', async () => {
  const phone = new TestClient();
  const { username, password, phoneNumber, lumars: [lumar] = [] } = indian;
  await phone.grant('password', { username, password, device_id: 'test' });
  const path = `/v3/lumar/${lumar?.accountNumber}/drawdown/confirm`;
  const limit = async () =>
    (await phone.call('GET', `/v2/lumar/${lumar?.accountNumber}/drawdown/detail`)).body.availableLimit;
  const before = Number(await limit());
  const draw = async (value: number, otpToken: string) => {
    const drawdownAmount = { currency: 'INR', value };
    const { body } = await phone.call('POST', path, { otpToken, drawdownAmount, availableLimitAfter: 0 });
    return body.drawdownStatus;
  };
  const otpToken = await phone.proveByCode(phoneNumber, 'lumarWithdrawal');
  expect(await draw(5000, 'invented')).toBe('otpError');
  expect(await draw(before + 1, otpToken)).toBe('insufficientBalance');
  expect(await draw(5000, otpToken)).toBe('success');
  expect(await draw(5000, otpToken)).toBe('otpError');
  expect(await limit()).toBe(before - 5000);
});

it('reads the card of who signs in from another customer’s lock screen, and of an applicant their own', async () => {
  const { phoneNumber, secondIds } = overdue;
  await AuthenticationApi.over(client).authenticationPost({ body: { phoneNumber, deviceId: 'other' } });
  const { over, endpoints } = apis.BiometricApi;
  const read = async (flowStage: string) =>
    (await over(client).ocrRequest({ ...exampleValues(endpoints.ocrRequest), flowStage } as never)).idNumber;
  expect(await read('REGISTRATION')).toBe(secondIds.idCard);
  expect(await read('BOD1')).toBe(everything.secondIds.idCard);
});
