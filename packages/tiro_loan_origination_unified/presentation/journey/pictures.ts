import { drawnFrom, picture } from 'sarvo_ui';

/** The lender's news comes as a title and a text, whatever it is: the picture suits a refusal as well. */
export const drawn = drawnFrom({ news: picture('mail', { hasGround: true }) });
