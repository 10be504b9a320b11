import { useState } from 'react';
import { View } from 'react-native';
import { type Observable, Subject } from 'rxjs';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { formatDate, now } from 'sarvo_shared_core';
import {
  type FocusNode,
  InputText,
  ModalPage,
  SarvoIcon,
  spacing,
  TappableIcon,
  useColorTheme,
} from 'sarvo_ui';
import type { Temporal } from 'temporal-polyfill';
import { L10nSarvoUiComponents } from '../../l10n/L10nSarvoUiComponents.ts';
import { type DateBounds, isValidDate, nearestDate } from './calendar.ts';
import { DatePickerCustom } from './DatePickerCustom.tsx';

interface InputDateProps extends DateBounds {
  /** Shown when it lies within the bounds. */
  readonly selectedDate?: Temporal.PlainDate | undefined;
  readonly onChanged: (date: Temporal.PlainDate) => void;
  /** Called after `onChanged` for a date that came from the picker. */
  readonly onDatePicked?: (() => void) | undefined;
  readonly label: string;
  /** A pattern like "dd/MM/yyyy". */
  readonly dateFormat?: string | undefined;
  readonly helpText?: string;
  readonly isError?: boolean;
  readonly enabled?: boolean;
  /** The customer chooses their year of birth first, then the day; none is chosen for them. */
  readonly isBirthday?: boolean;
  /** The picker offers a field for typing the date. */
  readonly allowTypedDate?: boolean;
  /** Each event brings the field into view and gives it the focus. */
  readonly shouldScrollStream?: Observable<unknown> | undefined;
  readonly onFocusChanged?: ((focusNode: FocusNode) => void) | undefined;
  readonly testID?: string | undefined;
}

/** A date, chosen from a calendar that opens over the screen. */
export function InputDate(props: InputDateProps) {
  const { firstDate, lastDate, selectedDate, dateFormat = 'dd/MM/yyyy' } = props;
  const { isError = false, enabled = true } = props;
  const bounds = { firstDate, lastDate };
  const navigator = useNavigator();
  const colors = useColorTheme();
  const l10n = useL10n(L10nSarvoUiComponents);
  const [pickedTexts] = useState(() => new Subject<string>());
  const [hasFocus, setFocus] = useState(false);

  const textOf = (date: Temporal.PlainDate | undefined) =>
    date && isValidDate(date, bounds) ? formatDate(date, dateFormat) : '';
  const isUnknown = props.isBirthday === true && textOf(selectedDate) === '';
  const likely = isUnknown ? now().toPlainDate().subtract({ years: 30 }) : now().toPlainDate();
  const pick = async () => {
    const date = await navigator.showDialog<Temporal.PlainDate>(
      () => (
        <ModalPage isDismissible label={props.label}>
          <View style={{ margin: pickerMargin }}>
            <DatePickerCustom
              {...bounds}
              initialDate={nearestDate((!isUnknown && selectedDate) || likely, bounds)}
              isUnknown={isUnknown}
              entryMode={props.allowTypedDate ? 'calendar' : 'calendarOnly'}
              dateFormat={dateFormat}
            />
          </View>
        </ModalPage>
      ),
      { name: 'date-picker' },
    );
    if (date === undefined) return;
    pickedTexts.next(textOf(date));
    props.onChanged(date);
    props.onDatePicked?.();
  };

  const iconColor = hasFocus && enabled && !isError ? colors.grey1 : colors.grey2;
  return (
    <InputText
      testID={props.testID}
      label={props.label}
      initValue={textOf(selectedDate)}
      valueStream={pickedTexts}
      isReadOnly
      enabled={enabled}
      helpText={props.helpText}
      isError={isError}
      showCounter={false}
      shouldScrollStream={props.shouldScrollStream}
      onTap={enabled ? pick : undefined}
      onFocusChanged={(focusNode) => {
        props.onFocusChanged?.(focusNode);
        setFocus(focusNode.hasFocus);
      }}
      suffix={
        enabled ? (
          <TappableIcon
            name="calendar_outline"
            color={iconColor}
            label={l10n.openCalendar}
            testID="calendar_icon_key"
            onPress={pick}
          />
        ) : (
          <SarvoIcon name="calendar_outline" color={iconColor} testID="calendar_icon_key" />
        )
      }
    />
  );
}

/** The calendar needs more of a narrow screen than other dialogs. */
const pickerMargin = -spacing.m;
