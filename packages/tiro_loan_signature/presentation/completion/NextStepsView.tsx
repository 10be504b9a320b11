/*
 * Offers what the customer can do after signing: activate their card, or visit the partner offers.
 * Each row needs both its switch on the element and the thing it leads to, so no button is shown
 * that would have nowhere to go. The first leads to a screen of the app, the second to an outside
 * address from the configuration.
 */
import type { ElementProps } from 'dynamic_forms/rendering';
import { KubPlatform } from 'kub_platform';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { Section, SectionHeading } from 'sarvo_ui';
import { hosts } from 'tiro_config';
import { Screens } from 'tiro_domain';
import { LoanSignatureApplicationCompleted } from '../../domain/completion/ApplicationCompleted.ts';
import type { LoanSignatureNextSteps } from '../../domain/completion/afterSigning.ts';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';
import { InformationSection } from './InformationSection.tsx';

export function NextStepsView({ element }: ElementProps<LoanSignatureNextSteps>) {
  const l10n = useL10n(L10nTiroLoanSignature);
  const navigator = useNavigator();
  // The number belongs to the completed application around this element. If there is no such
  // parent, or its number is empty, the card row is left out even when `activateCard` is set.
  const contract = element.getFirstParentOfType(LoanSignatureApplicationCompleted)?.contractNumber;
  const openCards = (contractNumber: string) =>
    void navigator.pushTyped(Screens.CardsManagementScreen, {
      arguments: { contractNumber, fromCardDetail: false },
    });
  return (
    <Section heading={<SectionHeading title={l10n.nextStepTitle} />}>
      {element.activateCard && contract && (
        <InformationSection
          motif="card"
          title={l10n.activateCardTitle}
          subtitle={l10n.activateCardSubtitle}
          action={{ text: l10n.activateCardAction, onPressed: () => openCards(contract) }}
        />
      )}
      {element.tarvelZone && hosts.partnerOffersUrl && (
        <InformationSection
          motif="gift"
          title={l10n.tarvelZoneTitle}
          subtitle={l10n.tarvelZoneSubtitle}
          action={{
            text: l10n.tarvelZoneAction,
            // The row is there only if this address is set, so an empty one is never launched.
            onPressed: () => void KubPlatform.launchUrl(hosts.partnerOffersUrl),
          }}
        />
      )}
    </Section>
  );
}
