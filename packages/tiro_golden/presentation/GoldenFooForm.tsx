/*
 * Draws the fields for date, phone number and amount above a confirm button. It keeps no record of
 * its own: each field reports its change through `onChanged`, and the owner merges it and passes
 * the new `foo` back. Whether the record may be saved is decided by the owner too, so the button
 * is not disabled for incomplete input.
 */
import { Decimal } from 'decimal.js';
import { View } from 'react-native';
import { L10nSarvoAuth } from 'sarvo_auth/texts';
import { Messages, useL10n } from 'sarvo_l10n';
import { CurrencyFormatter, now, type PhoneNumberConfig } from 'sarvo_shared_core';
import { FooterButton, SarvoIconButton, spacing, useController, useMistyped } from 'sarvo_ui';
import { InputDate, NumberTextField, PhoneTextField, StickyFooterShadow } from 'sarvo_ui_components';
import { type GoldenFoo, isPhoneNumber } from '../domain/GoldenFoo.ts';
import { L10nTiroGolden } from '../l10n/L10nTiroGolden.ts';
import { GoldenHeader } from './GoldenHeader.tsx';

interface GoldenFooFormProps {
  readonly foo: GoldenFoo;
  readonly phoneNumbers: PhoneNumberConfig;
  readonly isSaving: boolean;
  /**
   * Gets just the field that changed, such as `{ phoneNumber: '091' }`. Unfinished numbers are
   * passed on as well, so the owner has to check before saving.
   */
  readonly onChanged: (changes: Partial<GoldenFoo>) => void;
  readonly onPhoneInfo: () => void;
  readonly onSave: () => void;
}

export function GoldenFooForm(props: GoldenFooFormProps) {
  const { foo, phoneNumbers, isSaving, onChanged, onPhoneInfo, onSave } = props;
  const { phoneNumber = '', dateTime } = foo;
  const l10n = useL10n(L10nTiroGolden);
  const { sarvoAuthErrorWrongPhoneNumberFormat } = useL10n(L10nSarvoAuth);
  // The field starts with plain digits: `toFixed(0)` rounds to a whole number and avoids
  // exponents, so 2,500,000 becomes '2500000'. Emptying the field reports an amount of 0, not
  // undefined, because `new Decimal('')` would throw.
  const amount = useController(undefined, foo.amount?.toFixed(0));
  // The calendar runs from today to 100 days ahead. It is wider than what is accepted: the edit
  // screen turns down days less than three ahead after they are picked.
  const today = now().toPlainDate();
  // Takes both whether the number is right and whether it has its full length, so that a number
  // still being typed can be told from a wrong one. With a length of 10, '0912' is neither right
  // nor whole, while '1912345678' is whole but wrong.
  const { isMistyped, onFocusChanged } = useMistyped({
    value: phoneNumber,
    isRight: isPhoneNumber(phoneNumber),
    isWhole: phoneNumber.length >= phoneNumbers.phoneNumberLength,
  });
  return (
    <StickyFooterShadow
      content={
        <View style={{ gap: spacing.m }}>
          <GoldenHeader testID="__goldenFooEditScreenHeaderView__" />
          <InputDate
            label={l10n.goldenDateTime}
            firstDate={today}
            lastDate={today.add({ days: 100 })}
            selectedDate={dateTime?.toPlainDate()}
            onChanged={(date) => onChanged({ dateTime: date.toPlainDateTime() })}
          />
          <PhoneTextField
            phoneNumbers={phoneNumbers}
            label={l10n.profilePhoneNumberHint}
            value={phoneNumber}
            errorText={isMistyped ? sarvoAuthErrorWrongPhoneNumberFormat : undefined}
            onChanged={(digits) => onChanged({ phoneNumber: digits })}
            onFocusChanged={onFocusChanged}
            suffixIcon={
              <SarvoIconButton
                icon="information_circle_outline"
                label={l10n.profilePhoneNumberAddDescription}
                onPressed={onPhoneInfo}
              />
            }
          />
          <View style={{ paddingHorizontal: spacing.m }}>
            {/* Agreed to be a plain number. New forms have an `InputTextCurrency` for money. */}
            <NumberTextField
              locale={Messages.locale}
              label={l10n.amount}
              suffixText={CurrencyFormatter.baseCurrency.symbol}
              controller={amount}
              onChanged={(digits) => onChanged({ amount: new Decimal(digits || 0) })}
            />
          </View>
        </View>
      }
      footer={
        <FooterButton
          text={l10n.confirm}
          isLoading={isSaving}
          onPressed={onSave}
          testID="__goldenFooEditScreenConfirm__"
        />
      }
    />
  );
}
