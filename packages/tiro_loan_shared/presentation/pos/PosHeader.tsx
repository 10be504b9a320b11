/*
 * Heads the choice of a shop with a title, a subtitle and a picture that fit its reason. Three
 * properties of the selection arguments are reduced to one key, which picks the entry with the
 * localization keys and the picture name.
 */
import { useL10n } from 'sarvo_l10n';
import { MainHeading } from 'sarvo_ui';
import type { PosSelectionArguments } from 'tiro_domain';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';
import { drawn } from './pictures.ts';

export type PosWording = Pick<PosSelectionArguments, 'appointmentType' | 'isUnifiedText' | 'isExistingUser'>;

/**
 * The names stay literal types, so one that the localization or drawn does not know fails to
 * compile.
 */
const headings = {
  bike: { title: 'selectStoreToGetBike', subtitle: 'ourAgentCallYou', picture: 'merchant_new' },
  card: { title: 'claimYpurCreditCard', subtitle: 'choosePreferedStore', picture: 'credit_card_validity' },
  loan: {
    title: 'posHeaderExistingUserTitle',
    subtitle: 'posHeaderExistingUserSubtitle',
    picture: 'add_document',
  },
  unverified: {
    title: 'posHeaderNonUnifiedTitle',
    subtitle: 'posHeaderNonUnifiedSubtitle',
    picture: 'add_document',
  },
} as const;

/**
 * The order matters: twoWheeler wins over both flags, and isExistingUser counts only if
 * isUnifiedText is true. An existing user without the unified text is 'unverified', not 'card'.
 */
function reasonOf({ appointmentType, isUnifiedText, isExistingUser }: PosWording): keyof typeof headings {
  if (appointmentType === 'twoWheeler') return 'bike';
  if (!isUnifiedText) return 'unverified';
  return isExistingUser ? 'card' : 'loan';
}

/** Why the customer is to choose a shop. */
export function PosHeader(props: PosWording) {
  const l10n = useL10n(L10nTiroLoanShared);
  const { title, subtitle, picture } = headings[reasonOf(props)];
  return <MainHeading title={l10n[title]} subtitle={l10n[subtitle]} image={drawn(picture, 104)} />;
}
