/*
 * Lets the customer pick a day and then a time for the visit, and passes the choice on to the
 * confirmation screen. The day determines the list of times, so a new day clears the chosen time.
 * This screen stays on the stack under the confirmation and closes with the chosen time only once
 * that one reports success.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useEntry, useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { now, shortTime } from 'sarvo_shared_core';
import { FooterButton, InputDropdown, SectionHeading } from 'sarvo_ui';
import { InputDate, SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { Temporal } from 'temporal-polyfill';
import { useTracking } from 'tiro_tracking';
import { type BookAppointmentArguments, PosScreens } from '../../domain/pos/PosScreens.ts';
import { visitTimes } from '../../domain/pos/visitTimes.ts';
import { sharedLoanEvents } from '../../infrastructure/sharedLoanEvents.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';

/** The customer chooses when to come to the shop. */
export function BookAppointmentScreen({ pos, visit }: BookAppointmentArguments) {
  const { navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroLoanShared);
  const { close } = useEntry();
  const tracking = useTracking(sharedLoanEvents);
  // Feeds the date picker and the check on the button. The result needs only dateTime, which holds
  // the day as well.
  const [date, setDate] = useState<Temporal.PlainDate>();
  const [dateTime, setDateTime] = useState<Temporal.PlainDateTime>();
  // Until a day is chosen, the list is what visitTimes gives for undefined. The initializer is a
  // function, so it is not worked out anew on each render.
  const [times, setTimes] = useState(() => visitTimes(undefined, now()));
  useOnOpened(() => tracking.trackScreen('loan_origination_appointment_booking'));

  const chooseDate = (chosen: Temporal.PlainDate) => {
    setDate(chosen);
    // A time includes its day: 10:00 picked for Monday would still mean Monday after a change to
    // Tuesday, so it can't be kept.
    setDateTime(undefined);
    // The clock is read again at each choice, as the screen may have been open for a while.
    setTimes(visitTimes(chosen, now()));
  };
  // The time comes as an argument, so that what is confirmed and what is returned are the same
  // value.
  const goOn = async (chosen: Temporal.PlainDateTime) => {
    tracking.track('loanOriginationAppointmentBookingClick');
    const isConfirmed = await navigator.pushTyped(PosScreens.AppointmentConfirmationScreen, {
      arguments: { pos, visit, dateTime: chosen },
    });
    // Without a confirmation the screen stays as it was, with the day and time still chosen.
    if (isConfirmed) close(chosen);
  };
  // The days on offer run from today to the last booking day of the visit. The button has no
  // handler until both a day and a time are set.
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.appointmentDetails} />}
      body={
        <StickyFooterShadow
          content={
            <View>
              <SectionHeading
                title={l10n.setDateAndTime}
                subtitle={l10n.appointmentDetailsDescription(pos.shopName)}
              />
              <InputDate
                label={l10n.date}
                selectedDate={date}
                firstDate={now().toPlainDate()}
                lastDate={visit.endBookingDate.toPlainDate()}
                onChanged={chooseDate}
                testID="__appointmentDate__"
              />
              <InputDropdown
                label={l10n.time}
                items={times.map((it) => ({ value: it, child: shortTime(it, false) }))}
                value={dateTime}
                onChanged={setDateTime}
                testID="__appointmentTime__"
              />
            </View>
          }
          footer={
            <FooterButton
              text={l10n.continueWord}
              onPressed={date && dateTime && (() => void goOn(dateTime))}
            />
          }
        />
      }
    />
  );
}
