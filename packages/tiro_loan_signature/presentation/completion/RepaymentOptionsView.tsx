/*
 * Tells the customer how they can pay back the loan, with the same rows for everybody. It takes
 * nothing from the form element; only the configured addresses decide whether the rows for direct
 * debit and payment points have a button.
 */
import { KubPlatform } from 'kub_platform';
import { useL10n } from 'sarvo_l10n';
import { Alert, Section, SectionHeading } from 'sarvo_ui';
import { hosts } from 'tiro_config';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';
import { InformationSection } from './InformationSection.tsx';

export function RepaymentOptionsView() {
  const l10n = useL10n(L10nTiroLoanSignature);
  // An empty address gives undefined, and `InformationSection` then draws the row without a
  // button. The advice itself stays readable.
  const leadTo = (url: string, text: string) =>
    url ? { text, onPressed: () => void KubPlatform.launchUrl(url) } : undefined;
  return (
    <Section
      heading={<SectionHeading title={l10n.repaymentOptionsTitle} subtitle={l10n.repaymentOptionsSubtitle} />}
    >
      <InformationSection
        motif="calendar"
        title={l10n.autoDebitTitle}
        subtitle={l10n.autoDebitSubtitle}
        action={leadTo(hosts.autoDebitUrl, l10n.autoDebitAction)}
      />
      <InformationSection motif="card" title={l10n.payOnlineTitle} subtitle={l10n.payOnlineSubtitle} />
      <InformationSection
        motif="shop"
        title={l10n.overConterTitle}
        subtitle={l10n.overConterSubtitle}
        action={leadTo(hosts.paymentPointsUrl, l10n.overConterAction)}
      />
      <Alert type="info" text={l10n.repaymentAlert} hasPadding allCornersRounded />
    </Section>
  );
}
