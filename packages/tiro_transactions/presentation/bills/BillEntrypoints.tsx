/*
 * Decides what a customer sees who opens bills or phone credit from elsewhere. EntryPoint finds
 * out whether the introduction was visited; if not, the introduction replaces the entry, and
 * otherwise the entry closes and payBill starts.
 */
import { type NavigatorEntry, useEntry, useNavigator, useSarvoCore } from 'sarvo_core';
import type { EbillsWelcomeScreenArgs } from 'tiro_domain';
import { TransactionsScreens } from '../../domain/screens.ts';
import { EntryPoint } from '../entry/EntryPoint.tsx';
import { payBill } from './payBill.ts';

interface BillEntryPointProps {
  readonly purchase: 'ebill' | 'eload';
  readonly serviceId: string;
  /** Puts the introduction in the place of the entry. */
  readonly introduce: (entry: NavigatorEntry) => void;
}

/** Who has read the introduction pays right away, over the screen that they came from. */
function BillEntryPoint({ purchase, serviceId, introduce }: BillEntryPointProps) {
  const core = useSarvoCore();
  const { entry, close } = useEntry();
  const enter = (isVisited: boolean) => {
    if (!isVisited) return introduce(entry);
    // The entry has to go first: payBill remembers the top screen as it starts, and drops the
    // payment if another one is on top once it is stored.
    close();
    void payBill(core, serviceId);
  };
  return <EntryPoint purchase={purchase} onEnter={enter} />;
}

export function EbillTransactionEntrypoint({ serviceId }: EbillsWelcomeScreenArgs) {
  const navigator = useNavigator();
  const introduce = (entry: NavigatorEntry) =>
    void navigator.pushReplacementTyped(TransactionsScreens.EbillsWelcomeScreen, {
      entry,
      arguments: { serviceId },
    });
  return <BillEntryPoint purchase="ebill" {...{ serviceId, introduce }} />;
}

export function EloadsTransactionEntrypoint() {
  const navigator = useNavigator();
  const introduce = (entry: NavigatorEntry) =>
    void navigator.pushReplacementTyped(TransactionsScreens.EloadWelcomeScreen, { entry });
  // Phone credit has a single service, so the id is fixed; billEvents and nameOf know it by the
  // same word.
  return <BillEntryPoint purchase="eload" serviceId="topup" introduce={introduce} />;
}
