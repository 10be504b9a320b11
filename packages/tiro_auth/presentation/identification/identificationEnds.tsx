import { useBackGuard, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { drawnFrom, PrimaryButton, picture } from 'sarvo_ui';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { onAuthComplete } from '../../navigation/journeyEnds.ts';
import { VerificationView } from './VerificationView.tsx';

const drawn = drawnFrom({ error: picture('idCard', { badge: 'cross', hasGround: true }) });

function GoOn({ testID }: { readonly testID: string }) {
  const core = useSarvoCore();
  const { secondIdentifierContinueButton } = useL10n(L10nTiroAuth);
  return (
    <PrimaryButton
      text={secondIdentifierContinueButton}
      testID={testID}
      onPressed={() => void onAuthComplete(core)}
    />
  );
}

/** People look at the documents now. The customer need not wait. */
export function IdentifyManualDeduplicationScreeen() {
  const l10n = useL10n(L10nTiroAuth);
  useBackGuard(() => false);
  return (
    <VerificationView
      testID="__IdentifyManualDeduplicationScreeen__"
      title={l10n.secondIdentifierIdentifyManualDeduplicationTitle}
      subtitle={l10n.secondIdentifierIdentifyManualDeduplicationSubtitle}
      button={<GoOn testID="__IdentifyManualDeduplicationContinueButton__" />}
    />
  );
}

export function IdentifyErrorScreen() {
  const l10n = useL10n(L10nTiroAuth);
  return (
    <VerificationView
      testID="__IdentifyErrorScreeen__"
      title={l10n.secondIdentifierIdentifyErrorTitle}
      subtitle={l10n.secondIdentifierIdentifyErrorSubtitle}
      picture={drawn('error', 160)}
      button={<GoOn testID="__IdentifyErrorContinueButton__" />}
    />
  );
}
