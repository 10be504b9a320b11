import type { IActionBeltItem, SarvoIconName } from 'sarvo_ui';
import { CircularIconButton } from 'sarvo_ui_components';

/** A shortcut on the screen of a product. */
export const beltItem = (icon: SarvoIconName, label: string, onPressed: () => void): IActionBeltItem => ({
  id: icon,
  icon,
  label,
  onPressed,
  child: <CircularIconButton icon={icon} label={label} onTap={onPressed} />,
});
