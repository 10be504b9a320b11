/*
 * Draws a payment method as a selectable card. Its texts come from the method's record and its
 * picture from this package, while the selection state and the tap handler pass straight through
 * to the container.
 */
import { useL10n } from 'sarvo_l10n';
import { asImage, SelectableContainer } from 'sarvo_ui';
import { methodRecord, type RepaymentPaymentMethod } from '../../domain/methods/RepaymentPaymentMethod.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { methodPicture, packageName } from '../pictures.ts';

interface PaymentMethodItemProps {
  readonly method: RepaymentPaymentMethod;
  readonly isSelected: boolean;
  readonly onTap: () => void;
  readonly testID: string;
}

/** One way to pay among those that are offered. */
export function PaymentMethodItem({ method, ...touch }: PaymentMethodItemProps) {
  const l10n = useL10n(L10nTiroRepayment);
  // Both are functions of the texts, not strings. A method may lack a description, and its card
  // then has no subtitle.
  const { name, description } = methodRecord(method);
  return (
    <SelectableContainer
      {...touch}
      title={name(l10n)}
      subtitle={description?.(l10n)}
      leading={asImage(methodPicture(method), { width: 32, height: 32, imagePackage: packageName })}
    />
  );
}
