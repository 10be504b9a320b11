import { View } from 'react-native';
import { CurrencyFormatter, mediumDate } from 'sarvo_shared_core';
import { InfoListItem } from 'sarvo_ui';
import type { GoldenFoo } from '../domain/GoldenFoo.ts';
import { GoldenHeader } from './GoldenHeader.tsx';

export function GoldenFooView({ foo }: { readonly foo: GoldenFoo }) {
  const { dateTime, phoneNumber = '', amount } = foo;
  return (
    <>
      <GoldenHeader testID="__goldenFooViewScreenHeaderView__" />
      <View testID="__goldenFooViewScreenFooView__">
        <InfoListItem label="DateTime" value={dateTime ? mediumDate(dateTime) : ''} />
        <InfoListItem label="PhoneNumber" value={phoneNumber} />
        <InfoListItem label="Amount" value={amount ? CurrencyFormatter.formatCurrency(amount) : ''} />
      </View>
    </>
  );
}
