/*
 * Draws a ControlCard whose control is a radio button. It keeps no choice of its own: the radio
 * gets both this option's value and the group's, and reports through onChanged, so the caller has
 * to pass the new groupValue back before the card changes.
 */
import { View } from 'react-native';
import { SarvoRadio, spacing } from 'sarvo_ui';
import { ControlCard, type ControlCardProps } from './ControlCard.tsx';

interface SelectableContainerWithRadioProps<T> extends ControlCardProps {
  /** Keeps its line when it is empty. */
  readonly subtitle: string;
  readonly value: T;
  readonly groupValue: T | undefined;
  /** Without it the radio is disabled. */
  readonly onChanged?: ((value: T) => void) | undefined;
}

/**
 * Begins the radio's test ID too, which comes out as "__selectableContainerWithRadioRadio__".
 */
const keyPrefix = '__selectableContainerWithRadio';

/** One option of a group. */
export function SelectableContainerWithRadio<T>({
  subtitle,
  value,
  groupValue,
  onChanged,
  ...card
}: SelectableContainerWithRadioProps<T>) {
  // A zero-width space takes the place of an empty subtitle: it counts as text but shows nothing.
  return (
    <ControlCard
      {...card}
      subtitle={subtitle || '\u200b'}
      keyPrefix={keyPrefix}
      control={
        <View style={{ padding: spacing.m }}>
          <SarvoRadio
            value={value}
            groupValue={groupValue}
            onChanged={onChanged}
            aria-label={card.title}
            testID={`${keyPrefix}Radio__`}
          />
        </View>
      }
    />
  );
}
