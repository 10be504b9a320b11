import type { IActionBeltItem } from 'sarvo_ui';
import { CircularIconButton, type CircularIconButtonProps } from './CircularIconButton.tsx';

/** A round button as a shortcut of an `ActionBelt`, which draws short belts as menus. */
export function circularBeltItem(id: string, button: CircularIconButtonProps): IActionBeltItem {
  const { icon, imageUrl, badge, label, onTap, testID } = button;
  return {
    id,
    child: <CircularIconButton {...button} />,
    icon,
    imageUrl,
    badge,
    label,
    onPressed: () => onTap?.(),
    testID,
  };
}
