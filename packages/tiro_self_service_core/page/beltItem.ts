import type { SarvoIconName } from 'sarvo_ui';
import { circularBeltItem } from 'sarvo_ui_components';

/** A shortcut on the screen of a product. */
export const beltItem = (icon: SarvoIconName, label: string, onTap: () => void, testID?: string) =>
  circularBeltItem(icon, { icon, label, onTap, testID });
