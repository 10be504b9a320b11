import type { ServiceLocator } from 'sarvo_core';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { RepaymentSettingsToken } from '../../domain/RepaymentSettingsToken.ts';
import type { ReturnAddresses } from './ReturnAddresses.ts';
import { waysBack } from './waysBack';

/** Where providers send this customer back to, by the mark of the payment. */
export async function wayBackOf(di: ServiceLocator): Promise<(mark: string) => ReturnAddresses> {
  const isInsider = await di.get(ICurrentUserRepository).isInsider();
  return (mark) => waysBack(di.get(RepaymentSettingsToken), isInsider, mark);
}
