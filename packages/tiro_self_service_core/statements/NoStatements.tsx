import { useL10n } from 'sarvo_l10n';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import type { Product } from '../products/FinancialCardState.ts';
import { featuresOf } from '../products/products.ts';
import { NothingYet } from './NothingYet.tsx';

/** For customers who have no statement or bill of a product yet. */
export function NoStatements({ product }: { readonly product: Product }) {
  const l10n = useL10n(L10nTiroSelfService);
  const { noStatements = 'noGeneratedStatemens' } = featuresOf(product);
  return <NothingYet title={l10n.noStatementsGeneratedYet} subtitle={l10n[noStatements]} />;
}
