/*
 * Loads a record, lets it be edited in a form and saves it, then replaces itself with the view
 * screen. The outer component decides what editing starts from: the loaded record if it has a
 * phone number, else the route's arguments. The inner one holds the edited copy, and both a
 * refused day and a failed save are told in a notice while the form stays open.
 */
import { Decimal } from 'decimal.js';
import { useState } from 'react';
import { Submission, useBloc } from 'sarvo_bloc';
import { useEntry, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { PhoneNumberConfig } from 'sarvo_shared_core';
import { showNotice, showToast, useIsChanged, useUnsaved } from 'sarvo_ui';
import { LoadedView, SarvoAppBar, SarvoScaffold, useLoaded } from 'sarvo_ui_components';
import { type GoldenFooEditRouteArguments, Screens } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import { type GoldenFoo, goldenFoo, isLateEnough, isPhoneNumber } from '../domain/GoldenFoo.ts';
import { goldenEvents } from '../infrastructure/goldenEvents.ts';
import { goldenFooRepository } from '../infrastructure/goldenFooRepository.ts';
import { L10nTiroGolden } from '../l10n/L10nTiroGolden.ts';
import { GoldenFooForm } from './GoldenFooForm.tsx';

/** Begins with what is stored, or else with what it is opened with. */
export function GoldenFooEditScreen({ id, phoneNumber, dateTime, amount }: GoldenFooEditRouteArguments) {
  const { di } = useSarvoCore();
  const l10n = useL10n(L10nTiroGolden);
  const stored = useLoaded(() => goldenFooRepository(di).getFooModel(id));
  // `new Decimal(undefined)` throws, so a missing amount has to be kept away from it.
  const given = { id, phoneNumber, dateTime, amount: amount === undefined ? undefined : new Decimal(amount) };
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
          {(foo) => <EditedFoo start={foo.phoneNumber ? foo : goldenFoo(given)} />}
        </LoadedView>
      }
    />
  );
}

function EditedFoo({ start }: { readonly start: GoldenFoo }) {
  const { di, navigator } = useSarvoCore();
  const { entry } = useEntry();
  const l10n = useL10n(L10nTiroGolden);
  const { track } = useTracking(goldenEvents);
  // `start` counts on the first rendering alone; from then on this state is what is shown and
  // saved.
  const [foo, setFoo] = useState(start);
  useUnsaved(useIsChanged(foo));
  const saving = useOwnBloc(() => new Submission(goldenFooRepository(di).setFooModel));
  const isSaving = useBloc(saving, ({ isLoading }) => isLoading);

  const say = (text: string, dismissible = true) =>
    showNotice(navigator, { text, button: l10n.okGotIt, dismissible });
  // Builds on the latest state, not on the rendered `foo`, so changes that come quickly after each
  // other don't undo one another.
  const set = (changes: Partial<GoldenFoo>) => setFoo((before) => goldenFoo({ ...before, ...changes }));
  // A day that is too early is shown first, and taken back once the notice is closed. With the
  // 20th chosen and tomorrow picked, the form shows tomorrow, then the notice, then the 20th
  // again. `foo` is still the one from before the change, and just its date is put back, so other
  // fields keep what was entered.
  const change = async (changes: Partial<GoldenFoo>) => {
    set(changes);
    if (!changes.dateTime || isLateEnough(changes.dateTime)) return;
    await say(l10n.goldenDateTimeErrorText, false);
    set({ dateTime: foo.dateTime });
  };
  const save = async () => {
    const isComplete = isPhoneNumber(foo.phoneNumber ?? '') && foo.dateTime !== undefined;
    if (!isComplete) return say(l10n.goldenSubmitErrorMessageText);
    // The result may be undefined, and then neither branch below runs: no notice and no
    // navigation.
    const saved = await saving.submit(foo);
    if (saved?.isErr()) return say(l10n.goldenSavingErrorText);
    if (saved?.isOk()) {
      void navigator.pushReplacementTyped(Screens.GoldenFooViewScreen, {
        entry,
        isContinuation: true,
        arguments: { id: foo.id },
      });
    }
  };
  return (
    <GoldenFooForm
      foo={foo}
      phoneNumbers={di.get(PhoneNumberConfig)}
      isSaving={isSaving}
      onChanged={(changes) => void change(changes)}
      onPhoneInfo={() => {
        track('goldenFooPhoneNumberInfoClick');
        showToast(l10n.profilePhoneNumberAddDescription);
      }}
      onSave={() => void save()}
    />
  );
}
