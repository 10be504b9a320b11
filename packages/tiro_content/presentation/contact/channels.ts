import { KubPlatform } from 'kub_platform';
import type { SarvoEvent } from 'sarvo_shared_core';
import { SarvoSnackBar } from 'sarvo_ui';
import { makeCall } from 'sarvo_ui_components';
import { L10nTiroContent } from '../../l10n/L10nTiroContent.ts';

type Open = (value: string) => Promise<unknown>;

interface Channel {
  readonly event: SarvoEvent;
  readonly label: string;
  readonly open: Open;
  /** What stands for the value; the value itself when left out. */
  readonly describe?: (value: string) => string;
}

/** An address may come without its scheme. None but secure pages open. */
const openPage: Open = (value) => launch(`https://${value.replace(/^https?:\/\//i, '')}`);
export const writeMail: Open = (address) => launch(`mailto:${encodeURI(address)}`);
const openWhatsApp: Open = (number) => launch(`https://wa.me/${number.replace(/\D/g, '')}`);

async function launch(url: string): Promise<void> {
  // An address that can't be read opens nothing either.
  const isOpen = await KubPlatform.launchUrl(url).catch(() => false);
  if (!isOpen) SarvoSnackBar.show(L10nTiroContent.errorNotSupportedOnDevice);
}

/** "example.com/tarvel" is "tarvel" there. */
const accountName = (value: string) => value.replace(/\/$/, '').split('/').at(-1) ?? value;
const lenderName = () => L10nTiroContent.defaultContactUsItemTitle;

const website: Channel = { event: 'contactUsWebClick', label: 'web', open: openPage };

const channels: Partial<Record<string, Channel>> = {
  whats_up_channel: { event: 'contactUsWhatsappClick', label: 'whatsapp', open: openWhatsApp },
  facebook_channel: {
    event: 'contactUsFacebookClick',
    label: 'facebook',
    open: openPage,
    describe: accountName,
  },
  instagram_channel: {
    event: 'contactUsInstagramClick',
    label: 'instagram',
    open: openPage,
    describe: accountName,
  },
  twitter_channel: {
    event: 'contactUsTwitterClick',
    label: 'twitter',
    open: openPage,
    describe: accountName,
  },
  messenger_channel: {
    event: 'contactUsMessengerClick',
    label: 'messenger',
    open: openPage,
    describe: accountName,
  },
  zalo_channel: { event: 'contactUsZaloClick', label: 'zalo', open: openPage, describe: lenderName },
  email_channel: { event: 'contactUsEmailClick', label: 'email', open: writeMail },
  phone_channel: { event: 'contactUsCustomerServiceClick', label: 'customer_service', open: makeCall },
  card_channel: {
    event: 'contactUsCardKivoPaylaterClick',
    label: 'card_kivo_paylater_products',
    open: makeCall,
  },
  collections_channel: { event: 'contactUsCollectionsClick', label: 'collections', open: makeCall },
};

/** A kind that the app does not know is taken for a page. */
export const channelOf = (key: string): Channel => channels[key] ?? website;
