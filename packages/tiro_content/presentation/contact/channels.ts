import { type KubOs, KubPlatform } from 'kub_platform';
import { SarvoSnackBar } from 'sarvo_ui';
import { makeCall } from 'sarvo_ui_components';
import type { EventOf } from 'tiro_tracking';
import type { contentEvents } from '../../infrastructure/contentEvents.ts';
import { L10nTiroContent } from '../../l10n/L10nTiroContent.ts';

type Open = (value: string) => Promise<unknown>;

interface Channel {
  readonly event: EventOf<typeof contentEvents>;
  readonly open: Open;
  /** What stands for the value; the value itself when left out. */
  readonly describe?: (value: string) => string;
}

/** An address may come without its scheme. */
const openPage: Open = (value) => launch(/^https?:/i.test(value) ? value : `https://${value}`);
export const writeMail: Open = (address) => launch(`mailto:${encodeURI(address)}`);
const openWhatsApp: Open = (number) => launch(`https://wa.me/${number.replace(/\D/g, '')}`);

/** On the phone's own maps, or a page with one. */
export const showOnMap: Open = (address) => {
  const query = encodeURIComponent(address.replaceAll('\n', ', '));
  const page = `https://www.openstreetmap.org/search?query=${query}`;
  const maps: Partial<Record<KubOs, string>> = { ios: `maps:?q=${query}`, android: `geo:0,0?q=${query}` };
  return launch(maps[KubPlatform.os] ?? page);
};

async function launch(url: string): Promise<void> {
  // An address that can't be read opens nothing either.
  const isOpen = await KubPlatform.launchUrl(url).catch(() => false);
  if (!isOpen) SarvoSnackBar.show(L10nTiroContent.errorNotSupportedOnDevice);
}

/** "example.com/tarvel" is "tarvel" there. */
const accountName = (value: string) => value.replace(/\/$/, '').split('/').at(-1) ?? value;
const lenderName = () => L10nTiroContent.defaultContactUsItemTitle;

const website: Channel = { event: 'contactUsWebClick', open: openPage };

const channels: Partial<Record<string, Channel>> = {
  whats_up_channel: { event: 'contactUsWhatsappClick', open: openWhatsApp },
  facebook_channel: {
    event: 'contactUsFacebookClick',
    open: openPage,
    describe: accountName,
  },
  instagram_channel: {
    event: 'contactUsInstagramClick',
    open: openPage,
    describe: accountName,
  },
  twitter_channel: {
    event: 'contactUsTwitterClick',
    open: openPage,
    describe: accountName,
  },
  messenger_channel: {
    event: 'contactUsMessengerClick',
    open: openPage,
    describe: accountName,
  },
  zalo_channel: { event: 'contactUsZaloClick', open: openPage, describe: lenderName },
  email_channel: { event: 'contactUsEmailClick', open: writeMail },
  phone_channel: { event: 'contactUsCustomerServiceClick', open: makeCall },
  card_channel: {
    event: 'contactUsCardKivoPaylaterClick',
    open: makeCall,
  },
  collections_channel: { event: 'contactUsCollectionsClick', open: makeCall },
};

/** A kind that the app does not know is taken for a page. */
export const channelOf = (key: string): Channel => channels[key] ?? website;
