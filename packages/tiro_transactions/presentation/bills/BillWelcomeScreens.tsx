/*
 * Shows the introduction to bills or to phone credit, and starts payBill on continue. The
 * introduction stays beneath the consent sheet that payBill opens.
 */
import { useSarvoCore } from 'sarvo_core';
import type { EbillsWelcomeScreenArgs } from 'tiro_domain';
import { Introduction } from '../entry/Introduction.tsx';
import { payBill } from './payBill.ts';

export function EbillsWelcomeScreen({ serviceId }: EbillsWelcomeScreenArgs) {
  const core = useSarvoCore();
  return <Introduction purchase="ebill" onContinue={() => void payBill(core, serviceId)} />;
}

export function EloadWelcomeScreen() {
  const core = useSarvoCore();
  return <Introduction purchase="eload" onContinue={() => void payBill(core, 'topup')} />;
}
