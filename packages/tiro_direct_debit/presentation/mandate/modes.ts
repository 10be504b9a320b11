import type { TextKey } from 'sarvo_l10n';
import type { SarvoIconName } from 'sarvo_ui';
import type { AuthMode } from '../../domain/mandate/authModes.ts';
import type { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';

type Text = TextKey<typeof L10nTiroDirectDebit>;

interface ModeTexts {
  readonly icon: SarvoIconName;
  readonly name: Text;
  readonly note?: Text;
  /** For analytics. */
  readonly label: string;
}

export const modeTexts: Readonly<Record<AuthMode, ModeTexts>> = {
  'SI-DC': { icon: 'card_outline', name: 'debitCard', note: 'preferredQuickDisbursal', label: 'debit_card' },
  'SI-NB': {
    icon: 'earth_outline',
    name: 'netBanking',
    note: 'preferredQuickDisbursal',
    label: 'netbanking',
  },
  EMANDATE: {
    icon: 'fingerprint_android_outline',
    name: 'adhaarEmandate',
    note: 'takesFourDaysForDisbursal',
    label: 'aadhar_e_mandate',
  },
  SCANMANDATE: { icon: 'documents_outline', name: 'scanMandate', label: 'scan_and_upload_mandate_form' },
};
