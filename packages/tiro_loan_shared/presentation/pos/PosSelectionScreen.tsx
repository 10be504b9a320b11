/*
 * Lets the customer pick a shop from the list or the map and then arranges the appointment.
 * `PosSelectionCubit` holds the shops, the choice, the sorting and the area; the screen draws its
 * state and sends taps back to it. Both ways of choosing end in `arrange`, which asks for a call,
 * opens the booking screen or sends a plain visit, unless the map has already returned a time.
 * `onPosSelected` is called without the shop, so the caller has to find out by itself what was
 * arranged.
 */
import { ILocationService } from 'kub_platform';
import { useCallback, useEffect } from 'react';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { useEntry, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { FooterButton, SarvoIconButton, showToast } from 'sarvo_ui';
import { AdvancedRetryContainer, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import type { PosSelectionArguments } from 'tiro_domain';
import { trackingOf } from 'tiro_tracking';
import { PosSelectionCubit } from '../../application/pos/PosSelectionCubit.ts';
import { Appointment } from '../../domain/pos/Appointment.ts';
import type { Pos } from '../../domain/pos/Pos.ts';
import { PosScreens } from '../../domain/pos/PosScreens.ts';
import { posAppointmentRepository } from '../../infrastructure/posAppointmentRepository.ts';
import { sharedLoanEvents } from '../../infrastructure/sharedLoanEvents.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';
import { askForCall } from './askForCall.tsx';
import { CallConsent } from './CallConsent.tsx';
import { NoLocation } from './NoLocation.tsx';
import { NoPos } from './NoPos.tsx';
import { PosList } from './PosList.tsx';
import { useAppointment } from './useAppointment.ts';

interface PosSelectionProps extends PosSelectionArguments {
  /** Closes the screen when left out. */
  readonly onGoBack?: () => void;
}

/** The customer chooses a shop, and when to go there. */
export function PosSelectionScreen(props: PosSelectionProps) {
  // `visit` is what remains of the arguments. It goes as a whole to the booking screen, the map
  // and the appointment, so a new field in `PosSelectionArguments` reaches them too.
  const { onPosSelected, onGoBack, appointmentType, ...visit } = props;
  const core = useSarvoCore();
  const { di, navigator } = core;
  const { entry } = useEntry();
  const l10n = useL10n(L10nTiroLoanShared);
  const hasFilter = useFeatureFlag('us_83811_pos_filtering');
  // The flag removes booking, hence the negation: flag on means that no time is chosen and the
  // visit is sent at once.
  const hasBooking = !useFeatureFlag('us_83847_remove_book_appointment');
  const isCall = appointmentType === 'twoWheeler';
  const shops = useOwnBloc(
    () =>
      new PosSelectionCubit(
        { appointments: posAppointmentRepository(di), location: di.get(ILocationService) },
        appointmentType,
      ),
  );
  useEffect(() => void shops.findNearby(), [shops]);
  const state = useBloc(shops);
  const { posList, selectedPos, isLocated, isInitializing, isLoadingPoses, isError } = state;
  // Keeps its identity for as long as `shops` does, which the memoised rows in `PosList` rely on.
  const select = useCallback((pos: Pos) => shops.selectPos(pos), [shops]);
  const { process, isProcessing } = useAppointment(visit.applicationCode, onPosSelected);

  // A call needs consent and a name, and without them nothing is sent. With booking, the returned
  // time is the sign that the customer went through with it, and `process` is not used. Otherwise
  // the visit is sent without a time, and `process` calls `onPosSelected` when it is done.
  const arrange = async (pos: Pos) => {
    if (isCall) {
      const call = await askForCall(core, pos);
      if (call) void process(call);
    } else if (hasBooking) {
      const dateTime = await navigator.pushTyped(PosScreens.BookAppointmentScreen, {
        arguments: { pos, visit },
      });
      if (dateTime) onPosSelected();
    } else void process(Appointment.visit({ ...visit, pos }));
  };
  const confirm = () => {
    trackingOf(di, sharedLoanEvents).track('loanOriginationAppointmentConfirmationClick');
    if (selectedPos) void arrange(selectedPos);
  };
  // The map gets the shops already loaded and does its own booking when it is given `visit`. For
  // calls, or with booking removed, `visit` is undefined.
  const openMap = async () => {
    const choice = await navigator.pushTyped(PosScreens.MapPosSelection, {
      arguments: {
        posList,
        isNearby: state.address === undefined,
        visit: hasBooking && !isCall ? visit : undefined,
      },
    });
    if (!choice) return;
    // The choice is selected first, so the list shows it if the customer breaks off in `arrange`.
    // A choice with a time is finished; one without still has to be arranged.
    select(choice.pos);
    if (choice.dateTime) onPosSelected();
    else await arrange(choice.pos);
  };
  // Reads the address from `shops.state` and not from the last drawing, because the listener below
  // also calls this, right after a state change. Leaving the filter without a result changes
  // nothing.
  const filter = async () => {
    const { address } = shops.state;
    const result = await navigator.pushTyped(PosScreens.FilterPos, {
      arguments: { address, appointmentType },
    });
    // Resetting without an address would load the same shops again, so it is skipped.
    if (result === 'reset') {
      if (address) void shops.resetFilters();
    } else if (result) void shops.filterBy(result);
  };
  const findAgain = async () => {
    // The search has to end before `isLocated` is read. The screen may have closed during the
    // wait, which is why `isClosed` is checked before the toast.
    await shops.findNearby();
    // Browsers don't ask once more, and nothing else would answer the tap.
    if (!shops.isClosed && shops.state.isLocated === false)
      showToast(l10n.cantConnectWitoutLocationPermission);
  };
  // Opens the filter by itself at the moment the location turns out to be unavailable. From
  // undefined or true to false counts; from false to false does not, so later states don't open it
  // again. The check of the stack keeps it from being pushed over another screen.
  useBlocListener(shops, (previous, next) => {
    const isRefused = next.isLocated === false && previous.isLocated !== false;
    if (isRefused && hasFilter && navigator.stack.top === entry) void filter();
  });

  // `NoPos` and `NoLocation` replace the whole list, so they have to wait until nothing is loading
  // and nothing has failed. With the filter on they are not used: the list stays, because its bar
  // holds the filter button.
  const isSettled = !isInitializing && !isLoadingPoses && !isError;
  // The button gets its handler once a shop is selected. Calls have the consent above it.
  const footer = (
    <>
      {isCall && <CallConsent />}
      <FooterButton text={l10n.confirm} onPressed={selectedPos && confirm} />
    </>
  );
  return (
    <SarvoScaffold
      testID="__posSelectionScreen__"
      appBar={
        <SarvoAppBar
          title={l10n.stores}
          onGoBack={onGoBack}
          actions={
            posList.length > 0
              ? [
                  <SarvoIconButton
                    key="map"
                    icon="map_outline"
                    label={l10n.map}
                    onPressed={() => void openMap()}
                  />,
                ]
              : undefined
          }
        />
      }
      body={
        isSettled && !hasFilter && posList.length === 0 ? (
          isLocated ? (
            <NoPos />
          ) : (
            <NoLocation onRetry={() => void findAgain()} />
          )
        ) : (
          <AdvancedRetryContainer
            screenName="pos_selection"
            isLoading={isInitializing || isProcessing}
            isLoaded={!isInitializing}
            isError={isError}
            onRetry={() => void shops.retry()}
          >
            <PosList
              state={state}
              wording={{ ...visit, appointmentType }}
              footer={footer}
              onSelect={select}
              onSort={(sortType) => shops.setSortBy(sortType)}
              onFilter={hasFilter ? () => void filter() : undefined}
            />
          </AdvancedRetryContainer>
        )
      }
    />
  );
}
