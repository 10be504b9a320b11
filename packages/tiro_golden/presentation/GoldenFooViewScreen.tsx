/*
 * Loads a record and shows it, with a button to edit it in the app bar and one to order it in the
 * footer. Editing replaces this screen instead of stacking on it, and the edit screen does the
 * same on its way back, so going to and fro does not pile up screens.
 */
import { useEntry, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { now, PhoneNumberConfig } from 'sarvo_shared_core';
import { SarvoIconButton } from 'sarvo_ui';
import { LoadedView, SarvoAppBar, SarvoScaffold, StickyFooterShadow, useLoaded } from 'sarvo_ui_components';
import { type GoldenFooViewRouteArguments, Screens } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import { goldenEvents } from '../infrastructure/goldenEvents.ts';
import { goldenFooRepository } from '../infrastructure/goldenFooRepository.ts';
import { L10nTiroGolden } from '../l10n/L10nTiroGolden.ts';
import { GoldenFooView } from './GoldenFooView.tsx';
import { GoldenOrderButton } from './GoldenOrderButton.tsx';

/**
 * The order button needs both an `id` and an amount. The record kept on the device has no `id`, so
 * it can be viewed and edited here but not ordered.
 */
export function GoldenFooViewScreen({ id }: GoldenFooViewRouteArguments) {
  const { di, navigator } = useSarvoCore();
  const { entry } = useEntry();
  const l10n = useL10n(L10nTiroGolden);
  const { track } = useTracking(goldenEvents);
  const foo = useLoaded(() => goldenFooRepository(di).getFooModel(id));

  // The sample values matter when the edit screen finds no phone number in the loaded record;
  // otherwise it begins with that record and ignores them. Ten days ahead is well past the three
  // that a chosen day needs, and the number fits `isPhoneNumber`, so the form can be saved as it
  // opens.
  const edit = () => {
    track('goldenFooEditClick');
    void navigator.pushReplacementTyped(Screens.GoldenFooEditScreen, {
      entry,
      isContinuation: true,
      arguments: { id, phoneNumber: '0900000000', dateTime: now().add({ days: 10 }), amount: 100 },
    });
  };
  return (
    <SarvoScaffold
      testID="__goldenFooViewScreen__"
      appBar={
        <SarvoAppBar
          title={l10n.goldenFooViewScreenTitle}
          actions={[
            <SarvoIconButton
              key="edit"
              icon="pencil_outline"
              label={l10n.goldenFooEditScreenTitle}
              onPressed={edit}
              testID="__goldenFooViewScreenAppBarItemEdit__"
            />,
          ]}
        />
      }
      body={
        <LoadedView
          content={foo}
          screenName="golden_foo_view_screen"
          errorTitle={l10n.goldenLoadingErrorMessageText}
        >
          {(loaded) => (
            <StickyFooterShadow
              content={<GoldenFooView foo={loaded} phoneNumbers={di.get(PhoneNumberConfig)} />}
              footer={
                loaded.id && loaded.amount && <GoldenOrderButton id={loaded.id} amount={loaded.amount} />
              }
            />
          )}
        </LoadedView>
      }
    />
  );
}
