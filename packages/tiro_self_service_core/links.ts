// What links to a contract open. It loads with the first of them.
import type { SarvoCore } from 'sarvo_core';
import { type ContractInfo, isAccountNumber } from 'tiro_domain';
import { openDetail } from './products/openDetail.ts';
import { featuresOf } from './products/products.ts';

/**
 * Opens what `action` names ("transactions", "statements", "documents"), or else the product's own screen.
 * Tells whether links lead to products of this kind.
 */
export function openLinkedContract(
  core: SarvoCore,
  { contractType, contractNumber }: Pick<ContractInfo, 'contractType' | 'contractNumber'>,
  action = '',
): boolean {
  const links = contractType === 'unknown' ? undefined : featuresOf(contractType).links;
  if (!links) return false;
  const { detail, ...accountScreens } = links;
  const screen = Object.entries(accountScreens).find(([name]) => name === action)?.[1];
  if (!screen) openDetail(detail)(core, contractNumber);
  else if (isAccountNumber(contractNumber)) {
    void core.navigator.pushTyped(screen, {
      arguments: { accountNumber: contractNumber, startOnFlexible: false },
    });
  }
  return true;
}
