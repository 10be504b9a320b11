/*
 * Checks how the text of one environment variable becomes the account for transfers, or none when
 * it is blank or unset.
 */
import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => void vi.unstubAllEnvs());

test.each([
  [
    'Tarvel Finance Co., Ltd, Bank A, 0123',
    { holder: 'Tarvel Finance Co., Ltd', bank: 'Bank A', number: '0123' },
  ],
  ['', undefined],
  [undefined, undefined],
])(
  'customers transfer to the account that the lender has told, and to no other: %s',
  async (told, account) => {
    // The settings are worked out on import, so the reset and both stubs must come before it.
    vi.resetModules();
    // An https address turns the invented account off; without it the unset case would yield one.
    vi.stubEnv('EXPO_PUBLIC_API_URL', 'https://api.example.com');
    vi.stubEnv('EXPO_PUBLIC_COLLECTION_ACCOUNT', told);
    const { vietnamRepayment } = await import('./vietnamProviders.ts');
    expect(vietnamRepayment.collectionAccount).toEqual(account);
  },
);
