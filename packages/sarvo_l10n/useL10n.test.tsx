/*
 * Checks that `useL10n` redraws a memoised component when the locale changes, although the
 * accessor itself stays the same object.
 */
import { act, render, screen } from '@testing-library/react';
import { memo } from 'react';
import { expect, test } from 'vitest';
import { accessor } from './accessor.ts';
import { locales } from './locales.ts';
import { Messages } from './Messages.ts';
import { useL10n } from './useL10n.ts';

test('what is drawn only for other texts is drawn again in another language', async () => {
  const catalogues = Object.fromEntries(
    locales.map((locale) => [locale, async () => ({ default: { hello: `Hello ${locale}` } })]),
  ) as never;
  const texts = accessor<{ readonly hello: string }>({ package: 'test', catalogues, operations: [] });
  await Messages.setLocale('vi_VN');
  // `setLocale` resolves with the catalogue loaded, so the first drawing finds its text.
  await Messages.ready();
  // `memo` skips drawing while `l10n` is the same value, so the new text appears only if the hook
  // hands over another.
  const Greeting = memo(({ l10n }: { readonly l10n: typeof texts }) => l10n.hello);
  const Page = () => <Greeting l10n={useL10n(texts)} />;
  render(<Page />);
  expect(screen.queryByText('Hello vi_VN')).not.toBeNull();
  await act(() => Messages.setLocale('en_VN'));
  expect(screen.queryByText('Hello en_VN')).not.toBeNull();
});
