/*
 * Fills a `ControlCard` with a check box and, if there is something to open, a button at the foot.
 * The remaining props go to the card untouched.
 */
import { View } from 'react-native';
import { SarvoCheckbox } from 'sarvo_ui';
import { ControlCard, type ControlCardProps } from './ControlCard.tsx';
import { LearnMoreButton } from './LearnMoreButton.tsx';

interface SelectableContainerWithCheckboxProps extends ControlCardProps {
  readonly subtitle?: string | undefined;
  /**
   * The card does not remember a tap: the parent must pass the new value back for the box to
   * change.
   */
  readonly isChecked: boolean;
  /** Without it the check box is disabled. */
  readonly onChanged?: ((isChecked: boolean) => void) | undefined;
  readonly buttonText?: string | undefined;
  /**
   * Without it there is no button, `buttonText` goes unused and `ControlCard` puts its spacer
   * there.
   */
  readonly onButtonPressed?: (() => void) | undefined;
}

/**
 * Has no closing underscores, as each key adds its own ending, such as
 * `__selectableContainerWithCheckboxTitle__`.
 */
const keyPrefix = '__selectableContainerWithCheckbox';

/** An extra that can be added or left out. */
export function SelectableContainerWithCheckbox({
  subtitle,
  isChecked,
  onChanged,
  buttonText,
  onButtonPressed,
  ...card
}: SelectableContainerWithCheckboxProps) {
  // The check box is labelled with the title because `ControlCard` hides the visible one from
  // screen readers.
  return (
    <ControlCard
      {...card}
      subtitle={subtitle}
      keyPrefix={keyPrefix}
      control={
        <View style={{ padding: 8 }}>
          <SarvoCheckbox
            value={isChecked}
            onChanged={onChanged}
            aria-label={card.title}
            testID={`${keyPrefix}Checkbox__`}
          />
        </View>
      }
      footer={
        onButtonPressed && (
          <LearnMoreButton text={buttonText} onPressed={onButtonPressed} testID={`${keyPrefix}Button__`} />
        )
      }
    />
  );
}
