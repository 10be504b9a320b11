/*
 * Plays a customer whose identity card is photographed once but has to be sent twice, because the
 * first request fails. The screen is opened with stubbed services, and its button is tapped before
 * and after the error dialog.
 */
import { screen } from '@testing-library/react';
import { AuthenticationApi } from 'identityapi/authentication';
import { IPlatformService } from 'kub_platform';
import { IConnectUserRepository, IdentityConfig } from 'sarvo_auth';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { Screens } from 'tiro_domain';
import { expect, test, vi } from 'vitest';
import { SecondIdentifierCrossroadsScreen } from './SecondIdentifierCrossroadsScreen.tsx';

/**
 * The cast hides what is missing: calling a method that was not given fails at run time.
 */
const stub = <T,>(part: Partial<T> = {}) => part as T;

test('a card that a lost connection kept from the back-end is sent again, not photographed again', async () => {
  // The first call fails like a lost connection, and later ones succeed.
  const authenticationSessionIdIdentifyPost = vi
    .fn<AuthenticationApi['authenticationSessionIdIdentifyPost']>()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({});
  const navigator = await openScreen(
    <SecondIdentifierCrossroadsScreen
      secondIdType="selfie"
      value="selfie"
      sessionId="7"
      passwordLength={undefined}
      prefilledInfo={{ username: 'mai' }}
      allowedNextSteps={{ retry: false, escape: false, identify: true, helpdesk: false }}
    />,
    {
      register: (di) => {
        di.registerSingleton(
          AuthenticationApi,
          stub<AuthenticationApi>({ authenticationSessionIdIdentifyPost }),
        );
        di.registerSingleton(IConnectUserRepository, stub<IConnectUserRepository>());
        di.registerSingleton(IPlatformService, stub<IPlatformService>());
        di.registerSingleton(IdentityConfig, stub<IdentityConfig>());
      },
    },
  );
  // Stands in for the card screen and its result, so no photograph is taken. It needs the
  // navigator that openScreen returns.
  const open = vi.spyOn(navigator, 'pushTyped').mockResolvedValue({ uploadedImageId: 'card' });
  const goOn = () => tap(screen.getByTestId('__secondIdentifierCrossroadsConfirmButton__'));
  await goOn();
  // The dialog has to be closed before the button is tapped again.
  await tap(await screen.findByTestId('__SecondIdentifierCrossroadsErrorDialogOkButton__'));
  await goOn();
  await vi.waitFor(() => expect(authenticationSessionIdIdentifyPost).toHaveBeenCalledTimes(2));
  // The first id is the screen's value, the second the uploadedImageId from the card screen.
  const body = { userDocumentIds: ['selfie', 'card'] };
  expect(authenticationSessionIdIdentifyPost).toHaveBeenLastCalledWith({ sessionId: '7', body });
  // Two requests but one visit to the card screen: the id was kept.
  expect(open).toHaveBeenCalledExactlyOnceWith(Screens.IdCardScreen, expect.anything());
});
