/*
 * Shows the chosen way to pay as a card, or a prompt to choose one while there is none. The name,
 * description and picture come from the record of the method, except for mobile banking, where the
 * chosen bank takes the place of the last two.
 */
import { useL10n } from 'sarvo_l10n';
import { asImage, SarvoIcon, SvgPicture, useColorTheme } from 'sarvo_ui';
import type { RepaymentBank } from '../../domain/methods/RepaymentBank.ts';
import { methodRecord, type RepaymentPaymentMethod } from '../../domain/methods/RepaymentPaymentMethod.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { methodPicture, packageName } from '../pictures.ts';
import { bankMark } from './bankMark.ts';
import { ChoiceCard } from './ChoiceCard.tsx';

interface MethodCardProps {
  readonly method: RepaymentPaymentMethod | undefined;
  readonly bank: RepaymentBank | undefined;
}

/** How the customer pays. */
export function MethodCard({ method, bank }: MethodCardProps) {
  const l10n = useL10n(L10nTiroRepayment);
  const { grey4 } = useColorTheme();
  // Has to come before methodRecord, which is looked up by a method that exists.
  if (!method) {
    return (
      <ChoiceCard
        leading={<SarvoIcon name="information_circle_outline" size={28} color={grey4} />}
        description={l10n.repaymentChooseYourPaymentMethod}
      />
    );
  }
  const { name, description } = methodRecord(method);
  // A bank passed along with another method is ignored. Mobile banking without a bank falls back
  // to the picture of the method and shows no description.
  const ownBank = method === 'mobileBanking' ? bank : undefined;
  return (
    <ChoiceCard
      leading={
        ownBank ? (
          <SvgPicture markup={bankMark(ownBank)} width={32} height={32} fit="contain" />
        ) : (
          asImage(methodPicture(method), { width: 32, height: 32, imagePackage: packageName })
        )
      }
      title={name(l10n)}
      description={method === 'mobileBanking' ? bank?.shortName : description?.(l10n)}
    />
  );
}
