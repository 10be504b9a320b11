import { View } from 'react-native';
import { CurrencyFormatter, mediumDate } from 'sarvo_shared_core';
import { InfoListItem } from 'sarvo_ui';
import type { GoldenFoo } from '../domain/GoldenFoo.ts';

export function GoldenFooView({ model }: { readonly model: GoldenFoo }) {
  const { dateTime, phoneNumber = '', amount } = model;
  return (
    <View testID="__goldenFooViewScreenFooView__">
      <InfoListItem label="DateTime" value={dateTime ? mediumDate(dateTime) : ''} />
      <InfoListItem label="PhoneNumber" value={phoneNumber} />
      <InfoListItem label="Amount" value={amount ? CurrencyFormatter.formatCurrency(amount) : ''} />
    </View>
  );
}
