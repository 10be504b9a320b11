import { IIdentityRepository } from 'sarvo_auth';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { type SarvoCore, useEntry, useNavigator } from 'sarvo_core';
import { GlobalTrackingProperties, ICurrentUserRepository, IFeatureFlagInitService } from 'sarvo_shared_core';
import { PrimaryButton, showSarvoOverlay, TertiaryButton } from 'sarvo_ui';
import { Screens } from 'tiro_domain';
import { InsiderLogoutCubit } from '../../application/insider/InsiderLogoutCubit.ts';

/** Asks the lender's own staff, who are guests after a sign-out, whether to become insiders again. */
export async function showInsiderLogoutDialog({ di, navigator }: SarvoCore, baseUrl: string): Promise<void> {
  const currentUser = di.get(ICurrentUserRepository);
  // Somebody else may have signed in meanwhile.
  if (!(await currentUser.isCurrentUserAnonymous())) return;
  const cubit = new InsiderLogoutCubit({
    baseUrl,
    currentUser,
    identity: di.get(IIdentityRepository),
    flags: di.get(IFeatureFlagInitService),
  });
  void cubit.init();
  const onInsider = () => {
    di.get(GlobalTrackingProperties).isInsider = true;
  };
  // No customer reads these texts, so they are in one language.
  await showSarvoOverlay(navigator, () => <BecomeInsider cubit={cubit} onInsider={onInsider} />, {
    title: 'Do you want to become an Insider again?',
    tertiaryButtonBuilder: () => <StayGuest cubit={cubit} />,
  });
  cubit.close();
}

interface BecomeInsiderProps {
  readonly cubit: InsiderLogoutCubit;
  readonly onInsider: () => void;
}

function BecomeInsider({ cubit, onInsider }: BecomeInsiderProps) {
  const { status, portalUrl } = useBloc(cubit);
  const navigator = useNavigator();
  const { close } = useEntry();
  useBlocListener(cubit, (_, next) => {
    if (next.status !== 'isCompleted') return;
    onInsider();
    close();
  });
  const visitPortal = async () => {
    await navigator.pushTyped(Screens.WebViewScreen, {
      arguments: { title: 'KUB Insider registration', url: portalUrl },
    });
    await cubit.refreshUser();
  };
  return (
    <PrimaryButton
      text={status === 'isUnexpectedError' ? 'Try again' : 'Yes, please'}
      isLoading={status === 'isLoading'}
      onPressed={() => void visitPortal()}
    />
  );
}

function StayGuest({ cubit }: Pick<BecomeInsiderProps, 'cubit'>) {
  const { status } = useBloc(cubit);
  const { close } = useEntry();
  return <TertiaryButton text="No" onPressed={status === 'isLoading' ? undefined : () => close()} />;
}
