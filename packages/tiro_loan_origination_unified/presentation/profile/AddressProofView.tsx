import { type ElementProps, useElementChanges } from 'dynamic_forms/rendering';
import { View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { DescriptiveInfoListItem, ListDivider, SectionHeading } from 'sarvo_ui';
import { type AddressProof, toAddressString } from '../../domain/profile/addressProof.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

/** Where the customer lives, and where letters go. There is no screen to change it. */
export function AddressProofView({ element }: ElementProps<AddressProof>) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const residence = element.residentialAddress.address;
  const correspondence = element.correspondenceAddress.address;
  useElementChanges(residence);
  useElementChanges(correspondence);
  return (
    <View>
      <SectionHeading title={l10n.addressDetails} />
      {element.isCompleted && (
        <>
          <DescriptiveInfoListItem label={l10n.residentialAddress} description={toAddressString(residence)} />
          <ListDivider />
          <DescriptiveInfoListItem
            label={l10n.correspondenceAddress}
            description={toAddressString(element.isCorrespodenceAddressSame ? residence : correspondence)}
          />
        </>
      )}
    </View>
  );
}
