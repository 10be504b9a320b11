/*
 * Shows a service as a card with a checkbox and reports a new choice through `onChanged`. It keeps
 * no state: the tick follows `service.isSelected`, so it moves only when the owner passes a
 * changed service. The checkbox and the detail screen both lead to `change`, which may ask once
 * more before the service goes.
 */
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { showQuestion } from 'sarvo_ui';
import { SelectableContainerWithCheckbox } from 'sarvo_ui_components';
import type { VasProduct } from '../../domain/offers/VasProduct.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { servicePrice } from './servicePrice.ts';
import { useServiceDetails } from './useServiceDetails.ts';
import { VasPicture } from './VasPicture.tsx';
import { vasKinds } from './vasKinds.ts';

interface VasProductComponentProps {
  readonly service: VasProduct;
  readonly onChanged: (isSelected: boolean) => void;
}

/** A service that the customer can add to the loan or leave out. */
export function VasProductComponent({ service, onChanged }: VasProductComponentProps) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const navigator = useNavigator();
  const showDetails = useServiceDetails();
  const { type, isSelected } = service;
  // A newer back-end may offer what this version does not know. What is part of the loan is shown all the same.
  if (type === undefined) {
    // With no type there is no entry in `vasKinds`, hence the general title and picture. Unticking
    // goes straight to `onChanged`, without a question.
    return isSelected ? (
      <SelectableContainerWithCheckbox
        title={l10n.otherService}
        subtitle={servicePrice(service)}
        description=""
        leading={<VasPicture motif="shield" />}
        isChecked
        onChanged={onChanged}
      />
    ) : null;
  }
  const { title, description, picture, farewell } = vasKinds[type];

  // Only taking a service off can raise the question, and only for kinds with a `farewell`, which
  // are `ppi` and `ppicc`.
  const change = async (isWanted: boolean) => {
    if (!isWanted && farewell) {
      const isKept = await showQuestion(navigator, {
        title: l10n[farewell.title],
        text: l10n[farewell.text],
        button: l10n.addInsurance,
        otherButton: l10n.noThankYou,
        dismissible: false,
      });
      // Only a plain `false` takes the service off. An undefined answer keeps it, just as the add
      // button does.
      if (isKept !== false) return;
    }
    onChanged(isWanted);
  };
  const openDetails = async () => {
    const choice = await showDetails(service);
    // Undefined means that the customer went back. An unchanged choice stops here too, or
    // confirming "no" for a `ppi` that was never taken would bring up its farewell.
    if (choice !== undefined && choice !== isSelected) await change(choice);
  };
  return (
    <SelectableContainerWithCheckbox
      title={l10n[title]}
      subtitle={servicePrice(service)}
      description={l10n[description]}
      leading={<VasPicture motif={picture} />}
      isChecked={isSelected}
      onChanged={(isWanted) => void change(isWanted)}
      buttonText={type === 'ha' ? l10n.healthPackageBenefits : undefined}
      onButtonPressed={() => void openDetails()}
    />
  );
}
