import { waitFor } from '@testing-library/react';
import { BegunStoreToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { openScreen } from 'sarvo_ui_components/testing';
import { expect, test, vi } from 'vitest';
import { useMadeVisit } from './useMadeVisit.ts';

test('an application takes up a visit that was made for it, but not where the lender knows it and asks again', async () => {
  const begun = testBegunStore();
  const visit = await begun.begin({
    kind: 'appointment',
    subject: 'A1',
    name: 'Shop 1',
    details: { shopCode: 'HN01', shopInfo: 'Shop 1' },
    shownAt: 0,
    mayGoOn: async () => true,
  });
  if (visit) await begun.end(visit, 'done');
  const goOn = vi.fn();
  const find = vi.spyOn(begun, 'find');
  function Step({ selectedPos }: { readonly selectedPos: string }) {
    useMadeVisit({ applicationCode: 'A1', selectedPos }, goOn);
    return null;
  }
  const open = (selectedPos: string) =>
    openScreen(<Step selectedPos={selectedPos} />, {
      register: (locator) => locator.registerSingleton(BegunStoreToken, begun),
    });
  await open('HN01');
  await waitFor(() => expect(find).toHaveBeenCalled());
  await find.mock.results[0]?.value;
  expect(goOn).not.toHaveBeenCalled();
  await open('');
  await waitFor(() => expect(goOn).toHaveBeenCalledWith(expect.objectContaining({ shopCode: 'HN01' })));
});
