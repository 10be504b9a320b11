/*
 * Holds the benefits and conditions that the detail screen lists, as plain data by type of
 * service. The entries are keys of translations, not texts, so a key that the translations lack
 * does not compile, and neither does a new `VasType` without an entry, `ha` aside.
 * `VasInformation` picks an entry and shows its parts in the order written here. `norvik` and
 * `norviklite` share the two flexibility constants, so a change to those shows in both.
 */
import type { Motif } from 'sarvo_ui';
import type { VasType } from '../../domain/offers/VasProduct.ts';
import type { Text } from './vasKinds.ts';

interface Benefit {
  /**
   * Serves as React key in the list as well, so a title may occur only once among the benefits of
   * a service. The same goes for its conditions.
   */
  readonly title: Text;
  /**
   * Stands between title and points. A benefit may have either or both: `loyaltyBenefit` has only
   * points, `hospitalCash` only a description, `bonusBenefit` both.
   */
  readonly description?: Text;
  /**
   * Shown as bullets in this order. A language with fewer points leaves a translation blank and
   * needs no list of its own.
   */
  readonly points?: readonly Text[];
  readonly picture: Motif;
}

/**
 * Unlike a benefit, a condition has no picture and no description, and its points are required.
 */
interface Condition {
  readonly title: Text;
  readonly points: readonly Text[];
}

/**
 * Only the shape of the entries below. The `VasBenefits` that `offerElements` registers comes from
 * the domain and is another type of the same name.
 */
interface VasBenefits {
  /**
   * Stands above the benefits only; conditions have a fixed heading, `termsConditions`, for all
   * services.
   */
  readonly heading: Text;
  readonly benefits: readonly Benefit[];
  /**
   * Only `norvik` and `norviklite` have any. Left out elsewhere, which removes the section from
   * the screen.
   */
  readonly conditions?: readonly Condition[];
}

/**
 * Spread after a service's own benefit: `norvik` thus shows three, life insurance, payment holiday
 * and early repayment, and `norviklite` the same with health services in front. `extracare` uses
 * the same two title keys with descriptions of its own, so a new translation of a title reaches it
 * too, while a change to the points here does not.
 */
const flexibility: readonly Benefit[] = [
  {
    title: 'paymentHoliday',
    points: ['paymentHolidayDesc1', 'paymentHolidayDesc2', 'paymentHolidayDesc3'],
    picture: 'calendar',
  },
  {
    title: 'earlyRepayment',
    points: ['earlyRepaymentDesc1', 'earlyRepaymentDesc2', 'earlyRepaymentDesc3'],
    picture: 'coins',
  },
];
/**
 * One condition covers both benefits in `flexibility`, so a service that spreads those should list
 * this as well. `norviklite` has it alone, `norvik` after the condition for life insurance.
 */
const flexibilityCondition: Condition = {
  title: 'paymentHolidayEarlyRepaymentCase',
  points: ['paymentHolidayEarlyRepaymentCaseDesc1'],
};

/** What each service gives. What a health package gives comes with the offer. */
export const vasBenefits: Readonly<Record<Exclude<VasType, 'ha'>, VasBenefits>> = {
  ppi: {
    heading: 'insuranceBenefits',
    benefits: [
      { title: 'loanMaintance', description: 'loanMaintanceDescription', picture: 'calendar' },
      { title: 'loanProtection', description: 'loanProtectionDescription', picture: 'umbrella' },
      { title: 'familyProtection', description: 'familyProtectionDescription', picture: 'people' },
      { title: 'hospitalCash', description: 'hospitalCashDescription', picture: 'medical' },
      {
        title: 'hospitalizationCoverage',
        description: 'hospitalizationCoverageDescription',
        picture: 'cash',
      },
    ],
  },
  ppicc: {
    heading: 'packageBenefits',
    benefits: [
      {
        title: 'loyaltyBenefit',
        points: ['loyaltyBenefitDescription1', 'loyaltyBenefitDescription2'],
        picture: 'star',
      },
      {
        title: 'bonusBenefit',
        description: 'bonusBenefitDescription',
        points: ['bonusBenefitText1', 'bonusBenefitText2'],
        picture: 'people',
      },
      { title: 'withdrawalCoverage', description: 'withdrawalCoverageDescription', picture: 'atm' },
      { title: 'fraudelentCoverage', description: 'fraudelentCoverageDescription', picture: 'lock' },
      { title: 'walletLostCoverage', description: 'walletLostCoverageDescription', picture: 'wallet' },
      { title: 'shoppingCoverage', description: 'shoppingCoverageDescription', picture: 'bag' },
    ],
  },
  ci: {
    heading: 'insuranceBenefits',
    benefits: [
      { title: 'finantialSupport', description: 'finantialSupportDescription', picture: 'coins' },
      {
        title: 'insuranceCompensation',
        points: ['insuranceCompensationText1', 'insuranceCompensationText2', 'insuranceCompensationText3'],
        picture: 'cash',
      },
      {
        title: 'insuranceCoverage',
        description: 'insuranceCoverageDescription',
        points: [
          'insuranceCoverageText1',
          'insuranceCoverageText2',
          'insuranceCoverageText3',
          'insuranceCoverageText4',
        ],
        picture: 'medical',
      },
    ],
  },
  hoco: {
    heading: 'insuranceBenefits',
    benefits: [
      {
        title: 'finantialSupport',
        description: 'finantialSupportHoco',
        points: ['finantialSupportHoco1', 'finantialSupportHoco2'],
        picture: 'coins',
      },
      { title: 'simpleRegistraction', description: 'simpleRegistractionDescription', picture: 'document' },
    ],
  },
  norvik: {
    heading: 'whatYouGet',
    benefits: [
      {
        title: 'lifeInsuranceTitle',
        points: ['lifeInsuranceDesc1'],
        picture: 'umbrella',
      },
      ...flexibility,
    ],
    conditions: [
      { title: 'lifeInsuranceCase', points: ['lifeInsuranceCaseDesc1', 'lifeInsuranceCaseDesc2'] },
      flexibilityCondition,
    ],
  },
  norviklite: {
    heading: 'whatYouGet',
    benefits: [
      {
        title: 'healthServicesTitle',
        points: ['healthServicesDesc1', 'healthServicesDesc2', 'healthServicesDesc3'],
        picture: 'medical',
      },
      ...flexibility,
    ],
    conditions: [flexibilityCondition],
  },
  bppp: {
    heading: 'benefits',
    benefits: [
      { title: 'loanRepayment', description: 'loanRepaymentDescription', picture: 'coins' },
      { title: 'telemedicine', description: 'telemedicineDescription', picture: 'phone' },
      { title: 'deathDisability', description: 'deathDisabilityDescription', picture: 'umbrella' },
      {
        title: 'accidentalMedicalReimbursement',
        description: 'accidentalMedicalReimbursementDescription',
        picture: 'medical',
      },
    ],
  },
  extracare: {
    heading: 'benefits',
    benefits: [
      { title: 'paymentHoliday', description: 'paymentHolidaysDescription', picture: 'calendar' },
      { title: 'changeOfDueDate', description: 'changeOfDueDateDescription', picture: 'clock' },
      { title: 'earlyRepayment', description: 'earlyRepaymentDescription', picture: 'coins' },
    ],
  },
};
