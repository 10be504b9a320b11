import { AssetSvgImage, picture, registerPictures } from 'sarvo_ui';
import { InfoBody } from 'sarvo_ui_components';
import { packageName } from '../products/pictures.ts';

const path = 'assets/icons/monthly_statements.svg';
registerPictures(packageName, { [path]: picture('document', { hasGround: true }) });

interface NothingYetProps {
  readonly title: string;
  readonly subtitle?: string;
}

/** For customers who have not used a product long enough. */
export const NothingYet = (texts: NothingYetProps) => (
  <InfoBody
    customImage={<AssetSvgImage package={packageName} name={path} width={104} height={104} />}
    {...texts}
  />
);
