/*
 * Refreshes the user's token when the step opens and sends the application on once that has
 * succeeded. A loader owned by the view runs the call and holds its state, which decides between a
 * waiting screen and an error page with a retry button. The events are dispatched by the listener
 * on the loader, so the first attempt and a retry take the same path.
 */
import { changeOf, FormElementEvent } from 'dynamic_forms';
import type { ElementProps } from 'dynamic_forms/rendering';
import { IIdentityRepository } from 'sarvo_auth';
import { Loader, useBloc, useBlocListener } from 'sarvo_bloc';
import { useDependency, useOnOpened, useOwnBloc } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { GenericError, SarvoAppBar, SarvoScaffold, WaitingScreen } from 'sarvo_ui_components';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';
import type { RefreshUserAccessToken } from '../../domain/elements/RefreshUserAccessToken.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

/** The application goes on by itself once there is a new token. */
export function RefreshUserAccessTokenView({ element, dispatch }: ElementProps<RefreshUserAccessToken>) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const { tryAgain } = useL10n(L10nSarvoUiComponents);
  const identity = useDependency(IIdentityRepository);
  const loader = useOwnBloc(() => new Loader<void>());
  const { isError } = useBloc(loader);
  const refresh = () => void loader.load(() => identity.refreshToken({ updateClaims: true }));
  useOnOpened(refresh);
  useBlocListener(loader, (previous, { isLoading, isError }) => {
    // Only a load that ends well gets through. Its start stops at the first condition, as nothing
    // was loading before; a failure stops at the last.
    if (!previous.isLoading || isLoading || isError) return;
    // Set before continuing, so that the value is in place when the step is submitted.
    dispatch(FormElementEvent.changeValue(changeOf(element, 'tokenRefreshed', true)));
    dispatch(FormElementEvent.continue({ onlyChangedValues: false, stayLoaded: true }));
  });
  if (!isError) return <SarvoScaffold body={<WaitingScreen title={l10n.refreshUserAccessTokenTitle} />} />;
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar />}
      body={
        <GenericError
          screenName="refresh_user_access_token"
          primaryButtonText={tryAgain}
          onPrimaryButtonPressed={refresh}
        />
      }
    />
  );
}
