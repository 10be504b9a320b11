import { useL10n } from 'sarvo_l10n';
import { AssetSvgImage, picture, registerPictures } from 'sarvo_ui';
import { InfoBody } from 'sarvo_ui_components';
import type { ContractType } from 'tiro_domain';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import type { SelfServiceText } from '../cards/CardLook.ts';
import { packageName } from '../cards/pictures.ts';

const path = 'assets/icons/monthly_statements.svg';
registerPictures(packageName, { [path]: picture('document', { hasGround: true }) });

const texts: Partial<Record<ContractType, SelfServiceText>> = {
  emi: 'noGeneratedStatemensEmi',
  lumar: 'noGeneratedStatemensLumar',
  creditCard: 'noGeneratedStatemensCreditCard',
  vastro: 'noGeneratedStatemensVastro',
};

/** For customers who have not used a product long enough. */
export function NoStatements({ product }: { readonly product: ContractType }) {
  const l10n = useL10n(L10nTiroSelfService);
  return (
    <InfoBody
      customImage={<AssetSvgImage package={packageName} name={path} width={104} height={104} />}
      title={l10n.noStatementsGeneratedYet}
      subtitle={l10n[texts[product] ?? 'noGeneratedStatemens']}
    />
  );
}
