/*
 * Runs the repositories for branches, mandates and paper forms against one sandbox server, signed
 * in as a customer with Indian products. The branch that the directory gives goes unchanged into
 * both the online mandate and the form.
 */
import { createSandbox, customers } from 'sandbox';
import { createSignedInApp } from 'sarvo_auth/testing';
import { afterAll, expect, test } from 'vitest';
import { bankIfscRepository } from './finder/bankIfscRepository.ts';
import { mandateRepository } from './mandate/mandateRepository.ts';
import { paperMandateRepository } from './paper/paperMandateRepository.ts';

const { url, close } = await createSandbox().listen();
afterAll(close);

test('the lender gets the branch that the directory has for a code, from the bank’s page and on paper', async () => {
  const indian = customers.find(({ situation }) => situation.startsWith('the products of India'));
  const [{ accountNumber: contract } = { accountNumber: '' }] = indian?.emis ?? [];
  const { locator } = await createSignedInApp({ url: `${url}/`, username: indian?.username });
  const branch = (await bankIfscRepository(locator).getIfscDetails('MALB0000007'))._unsafeUnwrap();
  const account = { holderName: 'Asha Rao', accountNumber: '50100220061', branch };
  const repository = mandateRepository(locator);
  (await repository.begin(contract, account, 'SI-NB'))._unsafeUnwrap();
  expect((await repository.getLatest(contract))._unsafeUnwrap().status).toBe('waiting');
  // There is no expect here: an error would make _unsafeUnwrap throw, which fails the test just as
  // well.
  (await paperMandateRepository(locator).getForm(contract, account))._unsafeUnwrap();
});
