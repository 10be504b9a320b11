import type { ReactNode } from 'react';
import type { ContractDetailRouteArgs } from 'tiro_domain';
import { useIntroduction } from '../introduction/useIntroduction.ts';
import type { Product } from '../products/FinancialCardState.ts';
import { ContractWait } from './ContractWait.tsx';

interface ProductScreenProps {
  readonly product: Product;
  readonly contract: ContractDetailRouteArgs;
  /** The product's own screen. */
  readonly children: ReactNode;
}

/** What the screens of all products begin with: the wait for a new contract, and the introduction. */
export function ProductScreen({ product, contract, children }: ProductScreenProps) {
  const { contractNumber, fromDeepLink } = contract;
  useIntroduction(product, contractNumber);
  // Cards and links lead to contracts that are known already.
  if (fromDeepLink) return children;
  return (
    <ContractWait contractNumber={contractNumber} product={product}>
      {children}
    </ContractWait>
  );
}
