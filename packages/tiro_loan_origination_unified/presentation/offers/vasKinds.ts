/*
 * Gathers by type of service the text keys, the picture and the names for analytics, so that the
 * list, the detail screen and the questions need few branches of their own. Optional fields work
 * by being there or not: a `farewell` brings a question, a missing event name makes the caller
 * send a general click instead. A new `VasType` does not compile until it has an entry here.
 */
import type { TextKey } from 'sarvo_l10n';
import type { Motif } from 'sarvo_ui';
import type { VasType } from '../../domain/offers/VasProduct.ts';
import type { LoanTrackingEvent } from '../../infrastructure/loanEvents.ts';
import type { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

/**
 * Narrower than `string`, so a misspelt key fails to compile instead of showing up as a missing
 * text.
 */
export type Text = TextKey<typeof L10nTiroLoanOriginationUnified>;

interface VasKind {
  /**
   * Used in the app bar, on the plan to choose and on the card in the list, while `name` heads the
   * detail screen and the sheet with the smaller service.
   */
  readonly title: Text;
  /**
   * The key itself, not its translation, also goes into analytics: `norvik` gives the screen event
   * `loan_origination_norvik`. Choosing another key here therefore changes what events are called.
   */
  readonly name: Text;
  readonly subtitle: Text;
  readonly description: Text;
  /**
   * Stands under the name on the detail screen. It may be the same key as `description`, as for
   * `norvik`.
   */
  readonly detailDescription: Text;
  /** Where the service is offered in place of another; as `detailDescription` when left out. */
  readonly fallbackDescription?: Text;
  readonly picture: Motif;
  /** Whoever takes the service off is asked once more. */
  readonly farewell?: { readonly title: Text; readonly text: Text };
  /** The detail screen in analytics. */
  readonly screen?: 'payment_protection' | 'critical_illness' | 'home_contents';
  /**
   * Sent by `useServiceDetails` when the customer opens the details, before the screen appears.
   */
  readonly detailEvent?: LoanTrackingEvent;
  /**
   * Sent by the detail screen on confirming, whichever plan is chosen.
   */
  readonly continueEvent?: LoanTrackingEvent;
  /** What the detail screen's events belong to, where it has no name of its own. */
  readonly category?: string;
}

/**
 * What `ppi` and `ppicc` have in common, so these events do not tell the two apart; those that
 * carry the name do. Without `as const` the values would widen to `string` and no longer fit
 * `VasKind`. An entry spreads this first, so a field of its own would win.
 */
const paymentProtection = {
  subtitle: 'ppiDetailSubtitle',
  screen: 'payment_protection',
  detailEvent: 'loanOriginationPaymentProtectionDetailClick',
  continueEvent: 'loanOriginationPaymentProtectionContinueClick',
} as const;

/** All that tells one service from another. */
export const vasKinds: Readonly<Record<VasType, VasKind>> = {
  ppi: {
    ...paymentProtection,
    title: 'ppi',
    name: 'ppiName',
    description: 'ppiDescription',
    detailDescription: 'ppiDetailDescription',
    picture: 'umbrella',
    farewell: { title: 'uncheckPpiTitle', text: 'uncheckPpiBody' },
  },
  ppicc: {
    ...paymentProtection,
    title: 'ppiCc',
    name: 'ppiCcName',
    description: 'ppiCcDescription',
    detailDescription: 'ppiCcDetailDescription',
    picture: 'card',
    farewell: { title: 'uncheckPpiCcTitle', text: 'uncheckPpiCcBody' },
  },
  ci: {
    title: 'ci',
    name: 'ciName',
    subtitle: 'ciDetailSubtitle',
    description: 'ciDescription',
    detailDescription: 'ciDetailDescription',
    picture: 'heart',
    screen: 'critical_illness',
    detailEvent: 'loanOriginationCriticallIllnessDetailClick',
    continueEvent: 'loanOriginationCriticalIllnessContinueClick',
  },
  hoco: {
    title: 'hoco',
    name: 'hocoName',
    subtitle: 'hocoSubtitle',
    description: 'hocoDescription',
    detailDescription: 'hocoDetailDescription',
    picture: 'house',
    screen: 'home_contents',
    detailEvent: 'loanOriginationHomeConsentDetailClick',
    continueEvent: 'loanOriginationHomeConsentnContinueClick',
  },
  norvik: {
    title: 'norvikTitle',
    name: 'norvik',
    subtitle: 'norvikSubtitle',
    description: 'norvikDesc',
    detailDescription: 'norvikDesc',
    picture: 'shield',
    category: 'personal_loan_norvik',
  },
  norviklite: {
    title: 'norvikliteTitle',
    name: 'norviklite',
    subtitle: 'norvikliteSubtitle',
    description: 'norvikliteDesc',
    detailDescription: 'norvikliteDesc',
    fallbackDescription: 'norvikliteDescFallback',
    picture: 'medical',
    category: 'personal_loan_norvik_health_lite',
  },
  ha: {
    title: 'healthAssure',
    name: 'healthPackageName',
    subtitle: 'healthPackageSubtitle',
    description: 'healthPackageDesc',
    detailDescription: 'healthPackageDetailDesc',
    picture: 'medical',
  },
  bppp: {
    title: 'borrowerProtectionPlan',
    name: 'borrowerProtectionPlan',
    subtitle: 'borrowerProtectionPlanDescription',
    description: 'borrowerProtectionPlanDescription',
    detailDescription: 'borrowerProtectionPlanDetailDescription',
    picture: 'umbrella',
  },
  extracare: {
    title: 'tarvelExtraCare',
    name: 'tarvelExtraCare',
    subtitle: 'tarvelExtraCareDetailDescription',
    description: 'tarvelExtraCareDescription',
    detailDescription: 'tarvelExtraCareDetailDescription',
    picture: 'calendar',
  },
};
