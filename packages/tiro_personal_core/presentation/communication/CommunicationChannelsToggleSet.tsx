/*
 * Draws one titled group of channel rows, each with an icon, a name and a switch. The rows come
 * from filtering the shared list of channel types by what the group holds, and a tap reports the
 * type without changing anything here.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { ListDivider, SarvoIcon, SarvoText, SectionHeading, SlideToggle, spacing } from 'sarvo_ui';
import { type CommunicationType, communicationTypes } from '../../application/PreferredCommunicationBloc.ts';
import type { PreferredCommunication } from '../../domain/UserPersonalInfo.ts';
import { L10nTiroPersonal } from '../../l10n/L10nTiroPersonal.ts';

interface CommunicationChannelsToggleSetProps {
  readonly title: string;
  readonly subtitle?: string;
  readonly channels: PreferredCommunication;
  readonly onToggled: (type: CommunicationType) => void;
}

const icons = { call: 'call_outline', sms: 'chatbubbles_new_outline', email: 'mail_outline' } as const;

/** A switch for each channel that is offered. */
export function CommunicationChannelsToggleSet({
  title,
  subtitle,
  channels,
  onToggled,
}: CommunicationChannelsToggleSetProps) {
  const l10n = useL10n(L10nTiroPersonal);
  // Each name serves twice in its row: as visible text that is hidden from assistive technology,
  // and as the label of the switch, so it isn't read out twice.
  const names = {
    call: l10n.tiroPersonalProfileMenuPreferredCommunicationCall,
    sms: l10n.tiroPersonalProfileMenuPreferredCommunicationSms,
    email: l10n.tiroPersonalProfileMenuPreferredCommunicationEmail,
  };
  // False still means offered; undefined does not. With { sms: false, email: true } there is an
  // sms switch that is off, an email switch that is on, and no call row. Filtering comes before
  // the map so that index 0 is the first visible row, which gets no divider above it.
  const offered = communicationTypes.filter((type) => channels[type] !== undefined);
  return (
    <View role="group" aria-label={title}>
      <SectionHeading title={title} subtitle={subtitle} />
      {offered.map((type, index) => (
        <Fragment key={type}>
          {index > 0 && <ListDivider />}
          <View style={styles.row}>
            <SarvoIcon name={icons[type]} />
            <SarvoText.body2 aria-hidden style={styles.name}>
              {names[type]}
            </SarvoText.body2>
            <SlideToggle value={channels[type] === true} label={names[type]} onTap={() => onToggled(type)} />
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, padding: spacing.m },
  name: { flex: 1 },
});
