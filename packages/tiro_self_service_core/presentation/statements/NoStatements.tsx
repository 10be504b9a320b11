/*
 * Tells the customer that there are no statements yet, with a picture, a title common to all
 * products and a subtitle that the product may choose.
 */
import { useL10n } from 'sarvo_l10n';
import { AssetSvgImage, picture, registerPictures } from 'sarvo_ui';
import { InfoBody } from 'sarvo_ui_components';
import type { Product } from '../../domain/FinancialCardState.ts';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import { packageName } from '../cards/pictures.ts';
import { featuresOf } from '../products/products.ts';

const path = 'assets/icons/monthly_statements.svg';
// Runs once, as the module loads, under the same package and path that the image below asks for.
registerPictures(packageName, { [path]: picture('document', { hasGround: true }) });

/** For customers who have not used a product long enough. */
export function NoStatements({ product }: { readonly product: Product }) {
  const l10n = useL10n(L10nTiroSelfService);
  // Optional for a product: without it the general subtitle is shown.
  const { noStatements } = featuresOf(product);
  return (
    <InfoBody
      customImage={<AssetSvgImage package={packageName} name={path} width={104} height={104} />}
      title={l10n.noStatementsGeneratedYet}
      subtitle={l10n[noStatements ?? 'noGeneratedStatemens']}
    />
  );
}
