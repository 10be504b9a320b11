import { err, ok } from 'neverthrow';
import { Failure, UserFailure } from 'sarvo_shared_core';
import { vietnam } from 'tiro_config';
import { expect, test } from 'vitest';
import { PasswordLengthProvider } from './PasswordLengthProvider.ts';

const noLength = ok(undefined);
const notRead = err(Failure('unexpected'));

test.each([
  ['that of the last sign-in', ok(10), ok(4), 10],
  ['that of the remote configuration', noLength, ok(4), 4],
  ['also when the device forgot the last one', err(UserFailure.unexpected()), ok(4), 4],
  ['the market’s own where nothing is set', noLength, ok(0), 6],
  ['or nothing can be read', noLength, notRead, 6],
])('%s', async (_, stored, remote, length) => {
  const provider = new PasswordLengthProvider({
    currentUser: { getCurrentUserPasswordLength: async () => stored },
    remote: { getIntValueByKey: () => remote },
    environment: { config: vietnam.environmentConfigSeed },
  });
  expect(await provider.getPasswordLength()).toBe(length);
});
