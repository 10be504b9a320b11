/*
 * Shows the footer button that orders one golden item and tells the outcome in a toast. A tap
 * passes the amount to `submit`, which `useOrder` returns for the texts and the request given to
 * it. The `is` of its reply picks the toast, while `isSending` drives the button's loading state.
 */
import type { Decimal } from 'decimal.js';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useOrder } from 'sarvo_shared/once';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { FooterButton, showSarvoToast } from 'sarvo_ui';
import { goldenFooRepository } from '../infrastructure/goldenFooRepository.ts';
import { L10nTiroGolden } from '../l10n/L10nTiroGolden.ts';

interface GoldenOrderButtonProps {
  readonly id: string;
  readonly amount: Decimal;
}

/** Orders once, whatever becomes of the reply. */
export function GoldenOrderButton({ id, amount }: GoldenOrderButtonProps) {
  const { di } = useSarvoCore();
  const l10n = useL10n(L10nTiroGolden);
  const { submit, isSending } = useOrder({
    kind: 'golden order',
    subject: id,
    name: (ordered: Decimal) => `${l10n.goldenOrder}: ${CurrencyFormatter.formatCurrency(ordered)}`,
    send: (ordered) => goldenFooRepository(di).order(id, ordered),
    amount: (ordered) => ordered,
  });
  const order = async () => {
    const { is } = await submit(amount);
    // An outcome other than these two shows no toast here.
    if (is === 'done') showSarvoToast({ isSuccess: true, message: l10n.goldenOrderSent });
    if (is === 'refused') showSarvoToast({ isSuccess: false, message: l10n.goldenOrderRefused });
  };
  return (
    <FooterButton
      text={l10n.goldenOrder}
      isLoading={isSending}
      onPressed={() => void order()}
      testID="__goldenFooViewScreenOrder__"
    />
  );
}
