import { useL10n } from 'sarvo_l10n';
import { InputText } from 'sarvo_ui';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

/** The wallet is known by the customer's phone number. */
export function MomoComponent({ phoneNumber }: { readonly phoneNumber: string }) {
  const { primaryPhoneNumber } = useL10n(L10nTiroLoanOriginationUnified);
  return <InputText isReadOnly enabled={false} label={primaryPhoneNumber} initValue={phoneNumber} />;
}
