import { useState } from 'react';
import { useEntry, useSarvoCore } from 'sarvo_core';
import { useComeBack } from 'sarvo_shared';
import type { RepaymentContract } from 'tiro_domain';
import { debtChange } from '../../domain/amounts/debtChange.ts';
import { readDebt } from '../../infrastructure/readDebt.ts';
import { tellNewDebt } from './debtDialogs.ts';

/** The contract with what is owed by now: somebody may have paid while the customer was away. They read so. */
export function useCurrentContract(opened: RepaymentContract): RepaymentContract {
  const core = useSarvoCore();
  const { entry } = useEntry();
  const [contract, setContract] = useState(opened);
  const refresh = async () => {
    const current = await readDebt(core.di, contract);
    if (!current || !debtChange(contract, current)) return;
    setContract(current);
    await tellNewDebt(core, entry, contract, current);
  };
  useComeBack(() => void refresh());
  return contract;
}
