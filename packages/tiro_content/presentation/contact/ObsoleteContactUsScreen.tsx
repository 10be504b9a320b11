/*
 * Builds the contact list from the market's settings and localized texts, and shows it as tappable
 * rows. Chat, phone, web and mail each become a Row that carries its own way to open, so neither
 * the list nor the tap handler has to tell the kinds apart. A tap is tracked first and then runs
 * the row's open. The grievance text comes from the documents repository and is added below the
 * rows once it is there, so the rows don't wait for it.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { ListDivider, type SarvoIconName, SectionDivider, spacing } from 'sarvo_ui';
import { makeCall, SarvoAppBar, SarvoScaffold, StickyFooterShadow, useLoaded } from 'sarvo_ui_components';
import { MarketSettings } from 'tiro_config';
import { Screens } from 'tiro_domain';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import { documentsRepository } from '../../infrastructure/documentsRepository.ts';
import { L10nTiroContent } from '../../l10n/L10nTiroContent.ts';
import { ContentMarkdown } from '../shared/ContentMarkdown.tsx';
import { useHasChat } from '../shared/useHasChat.ts';
import { ContactUsListItem } from './ContactUsListItem.tsx';
import { writeMail } from './channels.ts';

/**
 * The name is both the React key and part of the test ID, so it must differ from row to row. The
 * label goes to tracking and may repeat: both phone rows report "call_us".
 */
interface Row {
  readonly name: string;
  readonly icon: SarvoIconName;
  readonly title: string;
  readonly subtitle: string;
  readonly note?: string;
  readonly action?: string;
  readonly label: string;
  readonly open: () => unknown;
}

/** The ways to reach the lender that the app knows by itself. */
export function ObsoleteContactUsScreen() {
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroContent);
  const hasChatbot = useHasChat();
  // The contacts are there without it.
  const { value: grievance } = useLoaded(() => documentsRepository(di).getDocumentById('grievance-policy'));
  const { website, email, hotlines } = di.get(MarketSettings).contact;
  const siteName = new URL(website).host;

  const chat: Row = {
    name: 'Chatbot',
    icon: 'chatbubbles_outline',
    title: l10n.contactUsChatbotTitle,
    subtitle: l10n.velmoraChatProposal,
    label: 'chatbot',
    open: () => navigator.pushTyped(Screens.ChatbotScreen),
  };
  // Texts and hotlines are matched by position. With a single hotline, index 1 finds undefined and
  // its empty list drops out in flatMap, so no row without a number appears. A third hotline would
  // not show until a third pair of texts is added here.
  const calls = [
    { name: 'Phone', subtitle: l10n.contactUsPhoneDescription, note: l10n.contactUsPhoneNote },
    { name: 'Phone2', subtitle: l10n.contactUsPhone2Description, note: l10n.contactUsPhone2Note },
  ].flatMap((texts, index): readonly Row[] => {
    const number = hotlines[index];
    if (number === undefined) return [];
    const action = l10n.contactUsPhoneDialUp;
    const open = () => makeCall(number);
    return [{ ...texts, icon: 'call_outline', title: number, action, label: 'call_us', open }];
  });
  // The order here is the order on the screen: chat comes first when there is one, and the phone
  // rows close the list.
  const rows: readonly Row[] = [
    ...(hasChatbot ? [chat] : []),
    {
      name: 'Web',
      icon: 'earth_outline',
      title: siteName,
      subtitle: l10n.contactUsWebDescription,
      label: 'website',
      open: () =>
        navigator.pushTyped(Screens.WebViewScreen, { arguments: { title: siteName, url: website } }),
    },
    {
      name: 'Email',
      icon: 'mail_outline',
      title: email,
      subtitle: l10n.contactUsEmailDescription,
      label: 'email',
      open: () => writeMail(email),
    },
    ...calls,
  ];
  // What open returns is not awaited, so the click is reported whether or not the channel then
  // opens.
  const tap = ({ label, open }: Row) => {
    di.get(TiroTrackingServiceToken).trackClickEvent({ category: 'user_action_contact_us', label });
    open();
  };
  return (
    <SarvoScaffold
      testID="__contactUsScreen__"
      appBar={<SarvoAppBar title={l10n.menuContactUs} />}
      body={
        <StickyFooterShadow
          content={
            <>
              {rows.map((row, index) => (
                <Fragment key={row.name}>
                  {index > 0 && <ListDivider />}
                  <ContactUsListItem {...row} testID={`__contactUs${row.name}__`} onTap={() => tap(row)} />
                </Fragment>
              ))}
              {grievance && (
                <>
                  <SectionDivider />
                  <View style={{ padding: spacing.m }} testID="__contactUsMore__">
                    <ContentMarkdown text={grievance.text} />
                  </View>
                </>
              )}
            </>
          }
        />
      }
    />
  );
}
