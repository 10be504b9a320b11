import { type ElementProps, useElementChanges } from 'dynamic_forms/rendering';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { DescriptiveInfoListItem, ListDivider } from 'sarvo_ui';
import { StepSection } from 'tiro_loan_shared/forms';
import { type AddressProof, toAddressString } from '../../domain/profile/addressProof.ts';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

/** Where the customer lives, and where letters go. No market of this app has a screen to change it. */
export function AddressProofView({ element }: ElementProps<AddressProof>) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const { di, navigator } = useSarvoCore();
  const residence = element.residentialAddress.address;
  const correspondence = element.correspondenceAddress.address;
  useElementChanges(residence);
  useElementChanges(correspondence);
  const open = async () => {
    const path = 'tiro_loan_origination_unified/loan_origination_residential_address';
    const closed = navigator.push<undefined>(path);
    loanTracking(di).track('loanOriginationApplicationFormClickEdit', 'address');
    return closed;
  };
  return (
    <StepSection element={element} title={l10n.addressDetails} onOpen={open} ignoresErrors>
      <DescriptiveInfoListItem label={l10n.residentialAddress} description={toAddressString(residence)} />
      <ListDivider />
      <DescriptiveInfoListItem
        label={l10n.correspondenceAddress}
        description={toAddressString(element.isCorrespodenceAddressSame ? residence : correspondence)}
      />
    </StepSection>
  );
}
