/*
 * Ties each way of authorising a mandate to its icon, its texts and its names in analytics. The
 * table holds keys of texts, not words, so whoever shows a mode has to look them up in the l10n.
 */
import type { TextKey } from 'sarvo_l10n';
import type { SarvoIconName } from 'sarvo_ui';
import type { AuthMode } from '../../domain/mandate/authModes.ts';
import type { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';

type Text = TextKey<typeof L10nTiroDirectDebit>;

interface ModeTexts {
  readonly icon: SarvoIconName;
  readonly name: Text;
  /**
   * Missing for SCANMANDATE, so readers have to cope with a mode that has no note.
   */
  readonly note?: Text;
  /** What analytics call it: as the option that was chosen, on the newer screen, and as what was sent. */
  readonly labels: readonly [option: string, mode: string, sent: string];
}

/**
 * The Record over AuthMode makes the compiler ask for an entry here as soon as a mode is added.
 */
export const modeTexts: Readonly<Record<AuthMode, ModeTexts>> = {
  'SI-DC': {
    icon: 'card_outline',
    name: 'debitCard',
    note: 'preferredQuickDisbursal',
    labels: ['debit_card', 'debit_card', 'debit_card'],
  },
  'SI-NB': {
    icon: 'earth_outline',
    name: 'netBanking',
    note: 'preferredQuickDisbursal',
    labels: ['net_banking', 'netbanking', 'netbanking'],
  },
  EMANDATE: {
    icon: 'fingerprint_android_outline',
    name: 'adhaarEmandate',
    note: 'takesFourDaysForDisbursal',
    labels: ['aadhaar_e_mandate', 'aadhar_e_mandate', 'aadhar'],
  },
  SCANMANDATE: {
    icon: 'documents_outline',
    name: 'scanMandate',
    labels: ['scan_and_upload_mandate_form', 'scan_and_upload_mandate_form', 'scan_mandate'],
  },
};
