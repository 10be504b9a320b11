/*
 * Shows the chosen shop, day and time for a last look and sends the appointment when the customer
 * confirms. Shop, visit and time arrive as screen arguments; confirming joins them into one
 * Appointment for useAppointment, whose callback closes this screen with true.
 * BookAppointmentScreen waits for that result before it closes in turn. While the request runs,
 * isProcessing drives both the progress container and the loading state of the button.
 */
import { StyleSheet, View } from 'react-native';
import { useEntry, useOnOpened } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { formatDate, shortTime } from 'sarvo_shared_core';
import {
  FooterButton,
  ListDivider,
  MainHeading,
  SarvoText,
  SectionDivider,
  SectionHeading,
  SelectableContainer,
  spacing,
} from 'sarvo_ui';
import {
  Mascot,
  ProgressContainer,
  SarvoAppBar,
  SarvoScaffold,
  StickyFooterShadow,
} from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import { Appointment, hasGeneralTexts } from '../../domain/pos/Appointment.ts';
import { joinDocuments } from '../../domain/pos/joinDocuments.ts';
import type { AppointmentConfirmationArguments } from '../../domain/pos/PosScreens.ts';
import { sharedLoanEvents } from '../../infrastructure/sharedLoanEvents.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';
import { drawn } from './pictures.ts';
import { useAppointment } from './useAppointment.ts';
import { useDistanceText } from './useDistanceText.ts';

/** What to bring, where to go and when. The shop hears of it once the customer confirms. */
export function AppointmentConfirmationScreen({ pos, visit, dateTime }: AppointmentConfirmationArguments) {
  const l10n = useL10n(L10nTiroLoanShared);
  const { close } = useEntry();
  const tracking = useTracking(sharedLoanEvents);
  // Closing with true is what tells the booking screen to close too. On a falsy result that screen
  // stays open, so that another time can be picked.
  const { process, isProcessing } = useAppointment(visit.applicationCode, () => close(true));
  // A falsy text leaves the shop's address standing alone in the details; otherwise the two are
  // joined with a dash, distance first.
  const distance = useDistanceText()(pos.distance);
  useOnOpened(() => tracking.trackScreen('loan_origination_appointment_confirmation'));
  // The function hands itself to process, so a call of it from there runs the whole step again,
  // the click tracking included.
  const confirm = () => {
    tracking.track('loanOriginationAppointmentConfirmationClick');
    // Shop and time are spread after the visit, so they win over fields of the same name in it.
    void process(Appointment.visit({ ...visit, pos, dateTime }), confirm);
  };
  // Two of the texts depend on the visit: its documents are joined with the localized word for
  // "and", and hasGeneralTexts decides between the two calendar texts. The content stays visible
  // while the request runs.
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.appointmentDetails} />}
      body={
        <ProgressContainer isLoading={isProcessing} keepContentVisible>
          <StickyFooterShadow
            content={
              <View>
                <MainHeading
                  title={l10n.weAreExcited}
                  subtitle={l10n.pleaseCheckAppointment}
                  image={<Mascot pose="4star" size={104} />}
                />
                <SectionDivider />
                <SectionHeading title={l10n.important} />
                <ImportantRow
                  picture="id_proof"
                  text={l10n.importantIdText(joinDocuments(visit.documents, l10n.and))}
                />
                <ListDivider />
                <ImportantRow picture="phone" text={l10n.importantPhoneText} />
                <ListDivider />
                <ImportantRow
                  picture="calendar"
                  text={hasGeneralTexts(visit) ? l10n.importantCalendarText : l10n.importantCalendarTextCir17}
                />
                <SectionDivider />
                <SectionHeading title={l10n.details} />
                <View style={styles.details}>
                  <SelectableContainer
                    isSelected={false}
                    leading={drawn('merchant', 32)}
                    title={pos.shopName}
                    subtitle={distance ? `${distance} - ${pos.shopAddress}` : pos.shopAddress}
                  />
                  <SelectableContainer
                    isSelected={false}
                    leading={drawn('calendar', 32)}
                    title={formatDate(dateTime, 'dd/MM/yyyy')}
                    subtitle={`${l10n.at} ${shortTime(dateTime)}`}
                  />
                </View>
              </View>
            }
            footer={<FooterButton text={l10n.confirm} onPressed={confirm} isLoading={isProcessing} />}
          />
        </ProgressContainer>
      }
    />
  );
}

interface ImportantRowProps {
  /**
   * Taken from the parameter of drawn, so that a picture name it does not accept fails to compile.
   */
  readonly picture: Parameters<typeof drawn>[0];
  readonly text: string;
}

/**
 * One thing to bring or to keep in mind, with its picture on the left.
 */
function ImportantRow({ picture, text }: ImportantRowProps) {
  return (
    <View style={styles.row}>
      {drawn(picture, 32)}
      <SarvoText.body1 style={styles.text}>{text}</SarvoText.body1>
    </View>
  );
}

/**
 * The flex on the text gives it the width that the picture leaves, so a long sentence wraps inside
 * the row instead of running past its edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, padding: spacing.m },
  text: { flex: 1 },
  details: { paddingHorizontal: spacing.m, paddingBottom: spacing.m, gap: spacing.s },
});
