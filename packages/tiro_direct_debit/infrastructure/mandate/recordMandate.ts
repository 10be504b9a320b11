import type { Decimal } from 'decimal.js';
import { waitAtMost } from 'sarvo_bloc';
import type { ServiceLocator } from 'sarvo_core';
import { ICurrentUserRepository, now, toIsoText } from 'sarvo_shared_core';
import { LegalLogTrackingBlocToken, LegalLogTrackingEvent } from 'tiro_tracking';
import type { AuthMode } from '../../domain/mandate/authModes.ts';
import type { Mandate } from '../../domain/mandate/Mandate.ts';

type Values = Parameters<typeof LegalLogTrackingEvent.trackDirectDebit>[1];

/** The record matters more than what it lacks then. */
const longestWait = 10_000;

/** In every language the same. */
const modeNames: Readonly<Record<AuthMode, string>> = {
  'SI-NB': 'Net Banking',
  'SI-DC': 'Debit Card',
  EMANDATE: 'Aadhaar E-mandate',
  SCANMANDATE: 'Scan and upload mandate form',
};

interface Agreement {
  readonly authMode: AuthMode;
  /** Of the texts that were agreed to. They may still be on their way. */
  readonly versions?: Promise<Pick<Values, 'versionTnCConsent' | 'versionDesclaimerConsent'>>;
}

/** The lender can prove later what the customer has agreed to, when and how. */
export async function recordMandate(
  di: ServiceLocator,
  event: 'directDebit' | 'directDebitSuccess',
  mandate: Mandate,
  { authMode, versions }: Partial<Agreement> = {},
): Promise<void> {
  const { loan } = mandate;
  const at = toIsoText(now()).replace('T', ' ');
  const applicationId = await di.get(ICurrentUserRepository).userId();
  di.get(LegalLogTrackingBlocToken).add(
    LegalLogTrackingEvent.trackDirectDebit(event, {
      applicationId: applicationId ?? undefined,
      loanType: loan?.type,
      loanContractNo: mandate.contractNumber,
      minimumAmount: loan && withFraction(loan.instalment),
      maximumAmount: loan && withFraction(loan.maxAmount),
      endDate: mandate.endDate,
      startDate: mandate.startDate,
      frequency: mandate.frequency,
      purpose: mandate.purpose,
      corporateName: mandate.corporateName,
      utilityNumber: mandate.utilityNumber,
      ...(versions && (await waitAtMost(longestWait, versions))),
      ...(authMode
        ? { authenticationMode: modeNames[authMode], submissionDateAndTime: at }
        : { dateAndTime: at }),
    }),
  );
}

/** The records have "5000.0". */
const withFraction = (amount: Decimal) => (amount.isInteger() ? amount.toFixed(1) : amount.toFixed());
