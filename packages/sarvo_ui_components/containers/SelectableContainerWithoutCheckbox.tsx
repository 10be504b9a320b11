/*
 * Draws a ControlCard with a bold description and a LearnMoreButton as its footer, and adds no
 * control to it.
 */
import { ControlCard, type ControlCardProps } from './ControlCard.tsx';
import { LearnMoreButton } from './LearnMoreButton.tsx';

interface SelectableContainerWithoutCheckboxProps extends ControlCardProps {
  readonly subtitle: string;
  readonly buttonText?: string | undefined;
  readonly onButtonPressed?: (() => void) | undefined;
}

const keyPrefix = '__selectableContainerWithoutCheckbox';

/** An extra that is only described. */
export function SelectableContainerWithoutCheckbox({
  subtitle,
  buttonText,
  onButtonPressed,
  ...card
}: SelectableContainerWithoutCheckboxProps) {
  // Made even when text and handler are both undefined; what to draw then is left to
  // LearnMoreButton.
  const button = (
    <LearnMoreButton text={buttonText} onPressed={onButtonPressed} testID={`${keyPrefix}Button__`} />
  );
  // The card's own props come first, so the ones set here win over them.
  return (
    <ControlCard {...card} subtitle={subtitle} keyPrefix={keyPrefix} isDescriptionBold footer={button} />
  );
}
