import type { ReactNode } from 'react';
import type { ContractDetailRouteArgs } from 'tiro_domain';
import { useIntroduction } from '../introduction/useIntroduction.ts';
import type { Product } from '../products/FinancialCardState.ts';
import { ContractWait } from './ContractWait.tsx';
import { ProductPage, type ProductPageProps } from './ProductPage.tsx';

interface ProductScreenProps<T> extends ProductPageProps<T> {
  readonly product: Product;
  /** What the screen was opened with. */
  readonly contract: ContractDetailRouteArgs;
}

/** A product's own page. */
export function ProductScreen<T>({ product, contract, ...content }: ProductScreenProps<T>) {
  return (
    <ProductGate {...{ product, contract }}>
      <ProductPage {...content} />
    </ProductGate>
  );
}

interface ProductGateProps extends Pick<ProductScreenProps<unknown>, 'product' | 'contract'> {
  readonly children: ReactNode;
}

/** What stands before a product's own page: the wait for a new contract, and the product's introduction. */
export function ProductGate({ product, contract, children }: ProductGateProps) {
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
