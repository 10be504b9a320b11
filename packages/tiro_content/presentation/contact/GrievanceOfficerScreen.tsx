/*
 * Shows the grievance officer from the market's settings, with a row each for e-mail, landline and
 * address. The rows are prepared as data and then drawn with the same list item as the contact
 * screen. Nothing is loaded, so there is no waiting state.
 */
import { useTracking } from 'tiro_tracking';
import { contentEvents } from '../../infrastructure/contentEvents.ts';
import '../pictures.ts';
import { Fragment } from 'react';
import { useDependency, useOnOpened, useOnTurnedBack } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { AssetSvgImage, ListDivider, MainHeading, SectionDivider } from 'sarvo_ui';
import { makeCall, SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { MarketSettings } from 'tiro_config';
import { L10nTiroContent } from '../../l10n/L10nTiroContent.ts';
import { ContactUsListItem } from './ContactUsListItem.tsx';
import { showOnMap, writeMail } from './channels.ts';

/** Who hears complaints, in the markets that ask lenders to name somebody. */
export function GrievanceOfficerScreen() {
  const l10n = useL10n(L10nTiroContent);
  // Undefined where the market names nobody. The rows are then an empty list, and just the heading
  // is left.
  const officer = useDependency(MarketSettings).contact.grievanceOfficer;
  const { track } = useTracking(contentEvents);
  useOnOpened(() => track('grievanceOfficerScreenView'));
  useOnTurnedBack(() => track('grievanceOfficerScreenGoBackClick'));
  // The const assertion keeps each icon as its literal name, which the list item's icon type asks
  // for; as a plain string it would not fit. The icon is also the React key and part of the test
  // id, as in __grievance_home_outline__, so two rows must not share one.
  const rows = officer
    ? ([
        {
          icon: 'mail_outline',
          title: l10n.grievanceEmail,
          subtitle: officer.email,
          // Tracked before the mail is started, since writing it may move the customer to another
          // app.
          onTap: () => {
            track('grievanceOfficerScreenEmailClick');
            void writeMail(officer.email);
          },
        },
        {
          icon: 'call_outline',
          title: l10n.grievanceLandline,
          subtitle: officer.landline,
          onTap: () => {
            track('grievanceOfficerScreenLandlineClick');
            void makeCall(officer.landline);
          },
        },
        {
          icon: 'home_outline',
          title: l10n.grievanceAddress,
          subtitle: officer.address,
          // The address is passed just as it is displayed; encoding it for the map's link is left
          // to showOnMap.
          onTap: () => void showOnMap(officer.address),
        },
      ] as const)
    : [];
  return (
    <SarvoScaffold
      testID="__grievanceOfficerScreen__"
      appBar={<SarvoAppBar title={l10n.grievanceOfficer} />}
      body={
        <StickyFooterShadow
          content={
            <>
              <MainHeading
                title={l10n.hereToHelp}
                subtitle={l10n.hereToHelpContent}
                image={
                  <AssetSvgImage
                    package="tiro_content"
                    name="assets/handshake.svg"
                    width={124}
                    height={124}
                  />
                }
              />
              <SectionDivider />
              {rows.map((row, index) => (
                <Fragment key={row.icon}>
                  {index > 0 && <ListDivider />}
                  <ContactUsListItem {...row} testID={`__grievance_${row.icon}__`} />
                </Fragment>
              ))}
            </>
          }
        />
      }
    />
  );
}
