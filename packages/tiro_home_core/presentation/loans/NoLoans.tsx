/*
 * Stands in for the list when there are no loans to show, with the heading, a placeholder and
 * perhaps a sign-in button. Whether onSignIn is given decides both the subtitle and the button, so
 * the two can't disagree.
 */
import { useL10n } from 'sarvo_l10n';
import { SarvoPadding, spacing, TertiaryButton } from 'sarvo_ui';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { LoansPlaceholder } from './LoansPlaceholder.tsx';
import { MyLoansHeader } from './MyLoansHeader.tsx';

interface NoLoansProps {
  /** For guests, whose loans are not known. */
  readonly onSignIn: (() => void) | undefined;
}

export function NoLoans({ onSignIn }: NoLoansProps) {
  const l10n = useL10n(L10nTiroHome);
  return (
    <>
      <MyLoansHeader />
      <SarvoPadding value={spacing.m} left right bottom>
        <LoansPlaceholder
          picture="contract"
          title={l10n.tiroMainEmptyLoansTitle}
          subtitle={onSignIn ? l10n.tiroMainEmptyLoansSubtitle : l10n.tiroMainNoLoansSubtitle}
        />
      </SarvoPadding>
      {onSignIn && <TertiaryButton text={l10n.tiroMainEmptyLoansButtonText} onPressed={onSignIn} />}
    </>
  );
}
