import { Decimal } from 'decimal.js';
import { useState } from 'react';
import { View } from 'react-native';
import { L10nSarvoAuth } from 'sarvo_auth/texts';
import { useBloc } from 'sarvo_bloc';
import { type SarvoNavigator, useDependency, useNavigator, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { Messages, useL10n } from 'sarvo_l10n';
import { CurrencyFormatter, now, PhoneNumberConfig, toLocal } from 'sarvo_shared_core';
import { FooterButton, SarvoIconButton, showNotice, showToast, spacing, useController } from 'sarvo_ui';
import {
  InputDate,
  LoadedView,
  NumberTextField,
  PhoneTextField,
  SarvoAppBar,
  SarvoScaffold,
  StickyFooterShadow,
  useLoaded,
} from 'sarvo_ui_components';
import { type GoldenFooEditRouteArguments, Screens } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import { GoldenFooEditCubit } from '../application/GoldenFooEditCubit.ts';
import { type GoldenFoo, goldenFoo } from '../domain/GoldenFoo.ts';
import { goldenEvents } from '../infrastructure/goldenEvents.ts';
import { type GoldenFooRepository, goldenFooRepository } from '../infrastructure/goldenFooRepository.ts';
import { L10nTiroGolden } from '../l10n/L10nTiroGolden.ts';
import { GoldenHeader } from './GoldenHeader.tsx';

/** Opens with what is stored, or else with its arguments. */
export function GoldenFooEditScreen({ phoneNumber, dateTime, amount }: GoldenFooEditRouteArguments) {
  const { di } = useSarvoCore();
  const l10n = useL10n(L10nTiroGolden);
  const [repository] = useState(() => goldenFooRepository(di));
  const stored = useLoaded(repository.getFooModel);
  const given = goldenFoo({
    phoneNumber,
    dateTime,
    amount: amount === undefined ? undefined : new Decimal(amount),
  });
  return (
    <SarvoScaffold
      testID="__goldenFooEditScreen__"
      appBar={<SarvoAppBar title={l10n.goldenFooEditScreenTitle} />}
      body={
        <LoadedView
          content={stored}
          screenName="golden_foo_edit_screen"
          errorTitle={l10n.goldenLoadingErrorMessageText}
        >
          {(model) => <GoldenFooForm model={model.phoneNumber ? model : given} repository={repository} />}
        </LoadedView>
      }
    />
  );
}

interface GoldenFooFormProps {
  readonly model: GoldenFoo;
  readonly repository: GoldenFooRepository;
}

function GoldenFooForm({ model: initial, repository }: GoldenFooFormProps) {
  const l10n = useL10n(L10nTiroGolden);
  const { sarvoAuthErrorWrongPhoneNumberFormat } = useL10n(L10nSarvoAuth);
  const navigator = useNavigator();
  const phoneNumbers = useDependency(PhoneNumberConfig);
  const { track } = useTracking(goldenEvents);
  const cubit = useOwnBloc(() => new GoldenFooEditCubit(initial, repository));
  const { model, phoneNumberError, isSubmitting } = useBloc(cubit);
  const amount = useController(undefined, initial.amount?.toFixed(0));
  const today = now().toPlainDate();

  const submit = async () => {
    const end = await cubit.submit();
    if (end === 'submitted')
      await navigator.pushReplacementTyped(Screens.GoldenFooViewScreen, { arguments: {} });
    if (end === 'invalid') await say(navigator, l10n.goldenSubmitErrorMessageText, l10n.okGotIt);
    if (end === 'failed') await say(navigator, l10n.goldenSavingErrorText, l10n.okGotIt);
  };
  return (
    <StickyFooterShadow
      content={
        <>
          <GoldenHeader testID="__goldenFooEditScreenHeaderView__" />
          <View style={{ gap: spacing.m }}>
            <InputDate
              label="DateTime"
              firstDate={today}
              lastDate={today.add({ days: 100 })}
              selectedDate={model.dateTime && toLocal(model.dateTime).toPlainDate()}
              onChanged={(date) => {
                if (!cubit.enterDate(date))
                  void say(navigator, l10n.goldenDateTimeErrorText, l10n.okGotIt, false);
              }}
            />
            <PhoneTextField
              phoneNumbers={phoneNumbers}
              label={l10n.profilePhoneNumberHint}
              value={initial.phoneNumber}
              errorText={phoneNumberError ? sarvoAuthErrorWrongPhoneNumberFormat : undefined}
              onChanged={(digits) => cubit.enterPhoneNumber(digits)}
              suffixIcon={
                <SarvoIconButton
                  icon="information_circle_outline"
                  iconSize={24}
                  label={l10n.profilePhoneNumberAddDescription}
                  onPressed={() => {
                    track('goldenFooPhoneNumberInfoClick');
                    showToast(l10n.profilePhoneNumberAddDescription);
                  }}
                />
              }
            />
            <View style={{ paddingHorizontal: spacing.m }}>
              <NumberTextField
                locale={Messages.locale}
                label={l10n.amount}
                suffixText={CurrencyFormatter.baseCurrency.symbol}
                controller={amount}
                onChanged={(digits) => cubit.enterAmount(new Decimal(digits || 0))}
              />
            </View>
          </View>
        </>
      }
      footer={
        <FooterButton
          text={l10n.confirm}
          isLoading={isSubmitting}
          onPressed={() => void submit()}
          testID="__goldenFooEditScreenConfirm__"
        />
      }
    />
  );
}

const say = (navigator: SarvoNavigator, text: string, button: string, dismissible = true) =>
  showNotice(navigator, { text, button, dismissible });
