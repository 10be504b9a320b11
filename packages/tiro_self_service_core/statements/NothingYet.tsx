import { drawnFrom, picture } from 'sarvo_ui';
import { InfoBody } from 'sarvo_ui_components';

const drawn = drawnFrom({ statements: picture('document', { hasGround: true }) });

interface NothingYetProps {
  readonly title: string;
  readonly subtitle?: string;
}

/** For customers who have not used a product long enough. */
export const NothingYet = (texts: NothingYetProps) => (
  <InfoBody customImage={drawn('statements', 104)} {...texts} />
);
