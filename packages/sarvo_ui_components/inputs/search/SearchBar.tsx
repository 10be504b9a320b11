/*
 * A text field that searches by itself after a pause in typing, with a cross to empty it. Typing
 * passes through a debouncer, which calls onSearch with the tidied text once nothing has been
 * typed for the length of the pause. The cross goes round the debouncer: it drops the waiting
 * search, empties the field and reports through onClear. The text lives in the controller, and
 * what it holds decides between the search icon and the cross.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { Debouncer, tidy } from 'sarvo_shared_core';
import {
  type Color,
  EditableText,
  SarvoIcon,
  spacing,
  type TextEditingController,
  touchSize,
  useColorTheme,
  useController,
  useControlNames,
  useFocusNode,
  useText,
  useTextStyleTheme,
} from 'sarvo_ui';
import { L10nSarvoUiComponents } from '../../l10n/L10nSarvoUiComponents.ts';

interface SearchBarProps {
  /** Called with the text, without blanks around it, once the customer pauses typing. */
  readonly onSearch: (text: string) => void;
  /**
   * Runs at a tap on the cross, also on one over an empty field if alwaysShowReset is set. Text
   * deleted by hand is reported through onSearch instead, after the pause.
   */
  readonly onClear: () => void;
  /** Offers the reset cross also while nothing is typed. */
  readonly alwaysShowReset?: boolean;
  /**
   * Also names the field for screen readers; without it the name is the general word for search
   * and no hint is passed on.
   */
  readonly hintText?: string | undefined;
  readonly backgroundColor?: Color | undefined;
  /** Has the focus as it appears. */
  readonly autoFocus?: boolean;
  /** For whoever sets its text. */
  readonly controller?: TextEditingController;
  readonly testID?: string;
}

/**
 * In milliseconds, counted from the last change.
 */
const typingPause = 300;

export function SearchBar(props: SearchBarProps) {
  const { onSearch, onClear, alwaysShowReset = false, hintText, backgroundColor, autoFocus } = props;
  const colors = useColorTheme();
  const { body2, body3 } = useTextStyleTheme();
  const names = useControlNames();
  const l10n = useL10n(L10nSarvoUiComponents);
  const controller = useController(props.controller);
  const focusNode = useFocusNode();
  const text = useText(controller);
  // Kept in state so that all renders share one debouncer. With a new one per render, a key press
  // could not call off the search that the press before it had set going.
  const [pause] = useState(() => new Debouncer(typingPause));
  // Leaving within the pause would otherwise still call onSearch for a bar that is gone.
  useEffect(() => () => pause.cancel(), [pause]);

  const reset = () => {
    // Must not be left out: text typed 100 ms before the tap would otherwise be searched 200 ms
    // after it, when the caller has already been told that the field is clear.
    pause.cancel();
    controller.text = '';
    onClear();
    // The tap on the cross takes the focus away from the field; this gives it back, so that typing
    // can go on.
    focusNode.requestFocus();
  };
  return (
    <View style={styles.bar} testID={props.testID}>
      <View style={[styles.field, { backgroundColor: backgroundColor ?? colors.white }]}>
        {text === '' && (
          <View style={styles.icon}>
            <SarvoIcon name="search_outline" testID="__communityDealsSearchBarSearchIcon__" />
          </View>
        )}
        <EditableText
          controller={controller}
          focusNode={focusNode}
          autoFocus={autoFocus}
          label={hintText ?? l10n.search}
          hintText={hintText}
          textInputAction="search"
          inputKey="__communityDealsSearchBarTextInput__"
          // Keyboards put a blank behind the words that they propose.
          onChanged={(typed) => pause.debounce(() => onSearch(tidy(typed)))}
          style={[text === '' ? body2 : body3, styles.text]}
        />
        {(text !== '' || alwaysShowReset) && (
          <Pressable
            role="button"
            aria-label={names.clear}
            testID="__communityDealsSearchBarReset__"
            onPress={reset}
            style={styles.reset}
          >
            <SarvoIcon name="close_circle_outline" size={17} color={colors.grey4} />
          </Pressable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: spacing.s, paddingVertical: spacing.xs },
  field: { flexDirection: 'row', alignItems: 'center', minHeight: touchSize, borderRadius: 20 },
  icon: { paddingLeft: spacing.m },
  text: { height: touchSize, paddingHorizontal: 12 },
  reset: { width: touchSize, height: touchSize, alignItems: 'center', justifyContent: 'center' },
});
