import { act, screen } from '@testing-library/react';
import { IIdentityRepository } from 'sarvo_auth';
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { ICurrentUserRepository, IFeatureFlagInitService } from 'sarvo_shared_core';
import { openScreen } from 'sarvo_ui_components/testing';
import { expect, test } from 'vitest';
import { showInsiderLogoutDialog } from './showInsiderLogoutDialog.tsx';

function AfterSignOut() {
  const core = useSarvoCore();
  useOnOpened(() => void showInsiderLogoutDialog(core, ''));
  return null;
}

test.each([
  ['staff who signed out are asked whether to come back', true],
  ['a customer who has signed in after them is not', false],
])('%s', async (_, isGuest) => {
  await openScreen(<AfterSignOut />, {
    register: (di) => {
      di.registerSingleton(IIdentityRepository, {} as IIdentityRepository);
      di.registerSingleton(IFeatureFlagInitService, {} as IFeatureFlagInitService);
      di.registerSingleton(ICurrentUserRepository, {
        isCurrentUserAnonymous: async () => isGuest,
        userId: async () => 'user-1',
      } as ICurrentUserRepository);
    },
  });
  await act(async () => {});
  expect(screen.queryAllByText(/become an Insider/)).toHaveLength(isGuest ? 1 : 0);
});
