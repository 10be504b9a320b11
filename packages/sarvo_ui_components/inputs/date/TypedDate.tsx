/*
 * Reads a date from a text field and tells the parent about it while it is typed. Each change
 * passes through the formatter, which sets the separators, and then `read` parses the text, picks
 * the error to show and reports the result. The parent hears two things: whether the text in the
 * field is no usable date, and the date itself once it is valid.
 */
import { useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { formatDate, parseDate } from 'sarvo_shared_core';
import {
  EditableText,
  InputDecorator,
  InputHelpText,
  inputColors,
  spacing,
  useColorTheme,
  useController,
  useFocusNode,
  useHasFocus,
  useText,
} from 'sarvo_ui';
import type { Temporal } from 'temporal-polyfill';
import { L10nSarvoUiComponents } from '../../l10n/L10nSarvoUiComponents.ts';
import { type DateBounds, isValidDate } from './calendar.ts';
import { DateTextInputFormatter } from './DateTextInputFormatter.ts';

interface TypedDateProps extends DateBounds {
  /**
   * Its length tells when the text is complete, so a whole date must be as long as the pattern.
   */
  readonly dateFormat: string;
  /** Called with a date within the bounds, once it is whole. */
  readonly onTyped: (date: Temporal.PlainDate) => void;
  /** Whether a text stands in the field that is none. */
  readonly onUnfinished: (isUnfinished: boolean) => void;
}

/** A date typed in digits. */
export function TypedDate({ dateFormat, onTyped, onUnfinished, ...bounds }: TypedDateProps) {
  const colors = useColorTheme();
  const l10n = useL10n(L10nSarvoUiComponents);
  const errorId = useId();
  const controller = useController(undefined);
  const focusNode = useFocusNode();
  const hasFocus = useHasFocus(focusNode);
  const text = useText(controller);
  // Empty means that there is no error to show.
  const [errorText, setErrorText] = useState('');
  const isError = errorText !== '';

  // Gives an empty string for a date that can be taken. A text that could not be parsed gets the
  // message about the format, and a date out of bounds the one that names both ends.
  const problemOf = (date: Temporal.PlainDate | undefined) => {
    if (date === undefined) return l10n.useDateFormat(dateFormat);
    if (isValidDate(date, bounds)) return '';
    return l10n.invalidDateText(
      formatDate(bounds.firstDate, dateFormat),
      formatDate(bounds.lastDate, dateFormat),
    );
  };
  // `isDone` is true when the customer has finished editing, and then even a short text gets its
  // error.
  const read = (typed: string, isDone: boolean) => {
    const date = parseDate(typed, dateFormat)?.toPlainDate();
    const problem = problemOf(date);
    // Half a date is no mistake yet.
    setErrorText(isDone || typed.length === dateFormat.length ? problem : '');
    // Told even while no error shows: "05/03/20" has 8 of the 10 characters of "dd/MM/yyyy", so it
    // is unfinished without a message. An empty field does not count as unfinished.
    onUnfinished(problem !== '' && typed !== '');
    // A whole date is reported while typing and again when editing ends, so `onTyped` must bear
    // the same date twice.
    if (date && problem === '') onTyped(date);
  };
  return (
    <View style={styles.box}>
      <InputDecorator
        hasFocus={hasFocus}
        isFilled={text !== ''}
        decoration={{ label: dateFormat, ...inputColors(colors, { isError, hasFocus }) }}
      >
        <EditableText
          controller={controller}
          focusNode={focusNode}
          label={`${l10n.date} ${dateFormat}`}
          keyboardType="number-pad"
          maxLength={10}
          inputFormatters={[new DateTextInputFormatter(dateFormat)]}
          isError={isError}
          describedBy={isError ? errorId : undefined}
          onChanged={(typed) => read(typed, false)}
          onEditingComplete={(typed) => read(typed, true)}
        />
      </InputDecorator>
      <InputHelpText id={errorId} text={errorText} isError />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingTop: spacing.m, paddingHorizontal: spacing.m, paddingBottom: spacing.s },
});
