import { useL10n } from 'sarvo_l10n';
import { SarvoText, useColorTheme } from 'sarvo_ui';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { InformationBlock } from '../widgets/InformationBlock.tsx';
import { ResultView } from '../widgets/ResultView.tsx';

interface UsernameGeneratorViewProps {
  readonly username: string;
  readonly buttonText: string;
  readonly isLoading?: boolean;
  readonly onContinue: () => void;
}

/** Shows customers the user name that they sign in with. */
export function UsernameGeneratorView({ username, ...button }: UsernameGeneratorViewProps) {
  const l10n = useL10n(L10nTiroAuth);
  const { primary } = useColorTheme();
  return (
    <ResultView
      testID="__usernameGeneratorScaffold__"
      title={l10n.usernameGeneratorTitle}
      heading={l10n.usernameGeneratorHeadingTitle}
      subtitle={l10n.usernameGeneratorHeadingSubtitle}
      buttonTestID="__usernameGeneratorScreenContinueButton__"
      {...button}
    >
      <InformationBlock title={l10n.usernameFieldLabel}>
        <SarvoText.header5 color={primary}>{username}</SarvoText.header5>
      </InformationBlock>
    </ResultView>
  );
}
