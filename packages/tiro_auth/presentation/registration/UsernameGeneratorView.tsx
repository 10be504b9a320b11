/*
 * Presents a user name on an information screen with one button. It decides nothing: the caller
 * supplies the name, the button text and what follows a press, so the same view can serve more
 * than one journey.
 */
import { useL10n } from 'sarvo_l10n';
import { SarvoText, useColorTheme } from 'sarvo_ui';
import { InfoScreen } from 'sarvo_ui_components';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { InformationBlock } from '../widgets/InformationBlock.tsx';
import { MascotWave } from '../widgets/Mascot.tsx';

interface UsernameGeneratorViewProps {
  readonly username: string;
  readonly buttonText: string;
  /**
   * Optional for callers whose onContinue has nothing to wait for. When it is missing, undefined
   * is passed on to the button's loading property.
   */
  readonly isLoading?: boolean;
  readonly onContinue: () => void;
}

/** Shows customers the user name that they sign in with. */
export function UsernameGeneratorView({
  username,
  buttonText,
  isLoading,
  onContinue,
}: UsernameGeneratorViewProps) {
  const l10n = useL10n(L10nTiroAuth);
  // The theme's primary colour sets the name itself apart from the label above it.
  const { primary } = useColorTheme();
  return (
    <InfoScreen
      testID="__usernameGeneratorScaffold__"
      appBarTitle={l10n.usernameGeneratorTitle}
      customImage={<MascotWave />}
      title={l10n.usernameGeneratorHeadingTitle}
      subtitle={l10n.usernameGeneratorHeadingSubtitle}
      primaryButtonKey="__usernameGeneratorScreenContinueButton__"
      primaryButtonText={buttonText}
      isPrimaryButtonLoading={isLoading}
      onPrimaryButtonPressed={onContinue}
    >
      <InformationBlock title={l10n.usernameFieldLabel}>
        <SarvoText.header5 color={primary}>{username}</SarvoText.header5>
      </InformationBlock>
    </InfoScreen>
  );
}
