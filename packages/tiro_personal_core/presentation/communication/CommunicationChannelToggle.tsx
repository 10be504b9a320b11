/*
 * Lays out the communication preferences as up to two sections, customer service first and
 * promotions second, under one main heading. The values come in as props and nothing is stored
 * here. A tap travels up from a toggle set as a bare channel type; this component adds the group
 * it belongs to and hands both to the caller. The caller has to pass new values for a switch to
 * show a change.
 */
import { useL10n } from 'sarvo_l10n';
import { MainHeading, SectionDivider } from 'sarvo_ui';
import { StickyFooterShadow } from 'sarvo_ui_components';
import type { CommunicationGroup, CommunicationType } from '../../application/PreferredCommunicationBloc.ts';
import type { PreferredCommunication } from '../../domain/UserPersonalInfo.ts';
import { L10nTiroPersonal } from '../../l10n/L10nTiroPersonal.ts';
import { CommunicationChannelsToggleSet } from './CommunicationChannelsToggleSet.tsx';

interface CommunicationChannelToggleProps {
  /** A group that is absent is not offered. */
  readonly customerService: PreferredCommunication | undefined;
  /**
   * The divider belongs to this section and goes with it when the value is undefined. An empty
   * object still counts as present, so its heading would show with no rows below.
   */
  readonly promotions: PreferredCommunication | undefined;
  readonly onToggled: (group: CommunicationGroup, type: CommunicationType) => void;
}

export function CommunicationChannelToggle({
  customerService,
  promotions,
  onToggled,
}: CommunicationChannelToggleProps) {
  const l10n = useL10n(L10nTiroPersonal);
  return (
    <StickyFooterShadow
      content={
        <>
          <MainHeading title={l10n.tiroPersonalProfileMenuPreferredCommunicationHeader} />
          {customerService && (
            <CommunicationChannelsToggleSet
              title={l10n.tiroPersonalProfileMenuPreferredCommunicationCustomerServiceSectionTitle}
              subtitle={l10n.tiroPersonalProfileMenuPreferredCommunicationCustomerServiceSectionSubtitle}
              channels={customerService}
              onToggled={(type) => onToggled('customerService', type)}
            />
          )}
          {promotions && (
            <>
              <SectionDivider />
              <CommunicationChannelsToggleSet
                title={l10n.tiroPersonalProfileMenuPreferredCommunicationPromotionsSectionTitle}
                channels={promotions}
                onToggled={(type) => onToggled('promotions', type)}
              />
            </>
          )}
        </>
      }
    />
  );
}
