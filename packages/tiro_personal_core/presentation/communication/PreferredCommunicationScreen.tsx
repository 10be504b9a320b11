/*
 * Connects the communication toggles to a bloc that this screen creates for itself. Opening the
 * screen adds an initialize event, the bloc's state then decides between loading, error and
 * content, and taps go back to the bloc as toggle events. The switches show what the bloc's state
 * holds, so a tap becomes visible when that state changes.
 */
import { useBloc } from 'sarvo_bloc';
import { useOnOpened, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { showSarvoToast } from 'sarvo_ui';
import { AdvancedRetryContainer, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import {
  PreferredCommunicationBloc,
  PreferredCommunicationEvent,
} from '../../application/PreferredCommunicationBloc.ts';
import { IProfileRepository } from '../../domain/IProfileRepository.ts';
import { profilePropertiesRepository } from '../../infrastructure/profilePropertiesRepository.ts';
import { L10nTiroPersonal } from '../../l10n/L10nTiroPersonal.ts';
import { CommunicationChannelToggle } from './CommunicationChannelToggle.tsx';

export function PreferredCommunicationScreen() {
  const { di } = useSarvoCore();
  const l10n = useL10n(L10nTiroPersonal);
  const bloc = useOwnBloc(
    () =>
      new PreferredCommunicationBloc({
        profile: di.get(IProfileRepository),
        properties: profilePropertiesRepository(di),
        currentUser: di.get(ICurrentUserRepository),
        // Both callbacks report through a failure toast, as the bloc has no screen of its own.
        // This one reuses the text that stands as the subtitle of the customer service section.
        onLastKept: () =>
          showSarvoToast({
            isSuccess: false,
            message: l10n.tiroPersonalProfileMenuPreferredCommunicationCustomerServiceSectionSubtitle,
          }),
        onLost: () => showSarvoToast({ isSuccess: false }),
      }),
  );
  // Two loading states are singled out below, isInitial and isUnexpectedError. Any other value
  // leaves both flags false, so the container is told neither to load nor to show an error.
  const { loadingState, customerService, promotions } = useBloc(bloc);
  // A retry adds the same event as opening does, so both take the same path through the bloc.
  const load = () => bloc.add(PreferredCommunicationEvent.initialize());
  useOnOpened(() => bloc.add(PreferredCommunicationEvent.initialize()));
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.tiroPersonalProfileMenuPreferredCommunicationTitle} />}
      body={
        <AdvancedRetryContainer
          screenName="preferred_communication_screen"
          isLoading={loadingState === 'isInitial'}
          isError={loadingState === 'isUnexpectedError'}
          onRetry={load}
        >
          <CommunicationChannelToggle
            customerService={customerService}
            promotions={promotions}
            onToggled={(group, type) => bloc.add(PreferredCommunicationEvent.toggle(group, type))}
          />
        </AdvancedRetryContainer>
      }
    />
  );
}
