/*
 * Shows the ways to contact the lender, choosing between two screens by a feature flag. The newer
 * one loads its channels and draws a row for each, with channelOf deciding from the channel's key
 * what a tap does and which event it sends. The market's settings add a help centre card above the
 * list and a way to the grievance officer below it.
 */
import { Fragment, useState } from 'react';
import { useNavigator, useOnOpened, useOnTurnedBack, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { ListDivider } from 'sarvo_ui';
import { LoadedView, SarvoAppBar, useLoaded } from 'sarvo_ui_components';
import { MarketSettings } from 'tiro_config';
import { useTracking } from 'tiro_tracking';
import { ContentScreens } from '../../domain/screens.ts';
import { contactUsRepository } from '../../infrastructure/contactUsRepository.ts';
import { contentEvents } from '../../infrastructure/contentEvents.ts';
import { L10nTiroContent } from '../../l10n/L10nTiroContent.ts';
import { HelpPage } from '../shared/HelpPage.tsx';
import { MoreHelp } from '../shared/MoreHelp.tsx';
import { ContactUsListItem } from './ContactUsListItem.tsx';
import { channelOf } from './channels.ts';
import { HelpCenterCard } from './HelpCenterCard.tsx';
import { ObsoleteContactUsScreen } from './ObsoleteContactUsScreen.tsx';

/** The ways to reach the lender, as the back-end lists them. */
function ContactUsScreen() {
  const { di } = useSarvoCore();
  const { menuContactUs } = useL10n(L10nTiroContent);
  // The method is handed over detached from its repository, so it must not rely on "this".
  const channels = useLoaded(contactUsRepository(di).getCommunicationChannels);
  const { track } = useTracking(contentEvents);
  useOnOpened(() => track('contactUsScreenView'));
  useOnTurnedBack(() => track('contactUsGoBackClick'));
  // Both parts stand outside LoadedView, so they are offered whether or not the channels have
  // loaded.
  const { hasHelpCenterCard, grievanceOfficer } = di.get(MarketSettings).contact;
  return (
    <HelpPage
      testID="__contactUsScreen__"
      onChat={() => track('contactUsChatClick')}
      appBar={<SarvoAppBar title={menuContactUs} />}
    >
      {hasHelpCenterCard && <HelpCenterCard />}
      <LoadedView content={channels} screenName="contact_us_screen">
        {(items) =>
          items.map(({ id, key, title, value, iconUrl }, index) => {
            // The key picks the behaviour and the value is what it works on. The subtitle is the
            // described value where describe exists and returns something, and otherwise the plain
            // value; open is given the plain value in either case.
            const { event, open, describe } = channelOf(key);
            return (
              <Fragment key={id}>
                {index > 0 && <ListDivider />}
                <ContactUsListItem
                  testID={`__contactUsItem__${key}__`}
                  imageUrl={iconUrl}
                  title={title}
                  subtitle={describe?.(value) ?? value}
                  onTap={() => {
                    // Reported first, as opening a channel may take the customer out of the app.
                    track(event);
                    void open(value);
                  }}
                />
              </Fragment>
            );
          })
        }
      </LoadedView>
      {grievanceOfficer && <UnsolvedConcerns />}
    </HelpPage>
  );
}

/** Leads to whom the lender has named to hear complaints. */
function UnsolvedConcerns() {
  const l10n = useL10n(L10nTiroContent);
  const navigator = useNavigator();
  const { track } = useTracking(contentEvents);
  // The click is reported before the officer's screen is pushed, and the navigation is not
  // awaited.
  const open = () => {
    track('contactUsGrievanceOfficerClick');
    void navigator.pushTyped(ContentScreens.GrievanceOfficerScreen);
  };
  return (
    <MoreHelp
      title={l10n.contactGrievanceOfficerTitle}
      subtitle={l10n.contactGrievanceOfficerSubtitle}
      button={l10n.contactGrievanceOfficer}
      onPressed={open}
      testID="__grievanceButton__"
    />
  );
}

/** Decided as it opens, and not changed under the customer's hands. */
export function CurrentContactUsScreen() {
  const { di } = useSarvoCore();
  // The initialiser runs on the first render only, so a flag that changes later counts from the
  // next time this is mounted. Reading it on each render could swap the two screens midway and
  // lose their state. The cached reading is needed because an initialiser cannot wait.
  const [isDynamic] = useState(() =>
    di.get(IFeatureFlagRepository).isEnabledCached('us_57284_dynamic_contact_us_page'),
  );
  return isDynamic ? <ContactUsScreen /> : <ObsoleteContactUsScreen />;
}
