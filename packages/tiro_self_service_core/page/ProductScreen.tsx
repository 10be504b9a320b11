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

/** A product's own page. Before it stand the wait for a new contract, and the product's introduction. */
export function ProductScreen<T>({ product, contract, ...content }: ProductScreenProps<T>) {
  const { contractNumber, fromDeepLink } = contract;
  useIntroduction(product, contractNumber);
  const page = <ProductPage {...content} />;
  // Cards and links lead to contracts that are known already.
  if (fromDeepLink) return page;
  return (
    <ContractWait contractNumber={contractNumber} product={product}>
      {page}
    </ContractWait>
  );
}
