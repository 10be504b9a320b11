/*
 * Shows a record's date, phone number and amount as read-only rows under the sample's header. It
 * loads nothing and takes the record as it is, empty ones included.
 */
import { View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter, mediumDate, type PhoneNumberConfig } from 'sarvo_shared_core';
import { ExtendedInfoListItem, enter, ListDivider } from 'sarvo_ui';
import { PhoneTextInputFormatter } from 'sarvo_ui_components';
import type { GoldenFoo } from '../domain/GoldenFoo.ts';
import { L10nTiroGolden } from '../l10n/L10nTiroGolden.ts';
import { GoldenHeader } from './GoldenHeader.tsx';

interface GoldenFooViewProps {
  readonly foo: GoldenFoo;
  readonly phoneNumbers: PhoneNumberConfig;
}

export function GoldenFooView({ foo, phoneNumbers }: GoldenFooViewProps) {
  // A missing date or amount leaves its row without a value, though the row is still drawn. An
  // amount of 0 is shown, since a `Decimal` is an object and so counts as true. The phone number
  // falls back to empty text because the formatter below needs a string.
  const { dateTime, phoneNumber = '', amount } = foo;
  const l10n = useL10n(L10nTiroGolden);
  return (
    <>
      <GoldenHeader testID="__goldenFooViewScreenHeaderView__" />
      <View testID="__goldenFooViewScreenFooView__">
        <ExtendedInfoListItem
          title={l10n.goldenDateTime}
          value={dateTime && mediumDate(dateTime)}
          testID="KeyGoldenFooViewDateTime"
        />
        <ListDivider />
        <ExtendedInfoListItem
          title={l10n.goldenPhoneNumber}
          value={enter(new PhoneTextInputFormatter(phoneNumbers), phoneNumber).text}
          testID="KeyGoldenFooViewPhoneNumber"
        />
        <ListDivider />
        <ExtendedInfoListItem
          title={l10n.goldenAmount}
          value={amount && CurrencyFormatter.formatCurrency(amount)}
          testID="KeyGoldenFooViewAmount"
        />
      </View>
    </>
  );
}
