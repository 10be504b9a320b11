/*
 * Lays out the terms of the contract and keeps the customer here until they consent. `summary`
 * looks up the loan and joins two groups of sections: the terms, which differ between cards and
 * other loans, and then the person, with a bank account if the loan has one. The sections are
 * built anew from loan and customer each time the step is shown, so they follow any change to
 * either.
 */
import { cardTerms, type Loan } from '../../customers/Contract.ts';
import { fullNameOf } from '../../customers/Customer.ts';
import type { Element } from '../Element.ts';
import { flag } from '../Field.ts';
import type { Flow } from '../Flow.ts';
import { needs, type Step } from '../Journey.ts';
import { loanOf, loanTypeOf } from './contract.ts';

/**
 * `needs` asks whether the answer is true, so no answer and a refusal both keep the customer here.
 */
const consent = flag(null);
const vastroLoaded = flag(null);

/**
 * The name `Details` gives the element `loanSignatureProductSummaryDetailsSection` with the id
 * `summaryDetails`.
 */
const section = (name: string, properties: Omit<Element, '@name'>): Element => ({
  '@name': `loanSignatureProductSummary${name}Section`,
  id: `summary${name}`,
  ...properties,
});

/**
 * A loan's amount is only the financed part, so the price is found by adding the down payment:
 * 9,000,000 financed and 1,000,000 paid at once make 10,000,000. Without a down payment, price and
 * amount are the same.
 */
const goodsOf = ({ product, goods, amount, downPayment = 0 }: Loan) => ({
  commodities: [
    {
      '@name': 'loanSignatureCommodity',
      label: product,
      items: [
        { '@name': 'loanSignatureCommodityItem', label: goods ?? product, amount: amount + downPayment },
      ],
    },
  ],
  totalPrice: amount + downPayment,
  downPayment,
});

/** What the customer gets, and what they pay for it. */
const loanSections = ({ say }: Flow, loan: Loan): readonly Element[] => [
  section('FinancedAmount', {
    ...(loan.type === 'mobile' ? goodsOf(loan) : { amountToBeDisbursed: loan.amount }),
    financedAmount: loan.amount,
  }),
  section('InstalmentPlan', {
    loanTerm: loan.term,
    interestRate: loan.interest,
    fees: (loan.services ?? []).map(({ vietnamese, english, price }, index) => ({
      '@name': 'loanSignatureFee',
      id: `summaryService${index}`,
      label: say(vietnamese, english),
      amount: price,
    })),
    totalInstallmentPerMonth: loan.instalment,
  }),
];

/**
 * For a card, the amount is a limit and not a sum that is paid out, so there is no instalment
 * plan. Dates, fee and interest are the same for each card; the limit, the secure package and the
 * delivery come from the contract.
 */
const cardSections = ({ customer, say, origin }: Flow, { amount, card }: Loan): readonly Element[] => [
  section('FinancedAmount', { creditLimit: amount }),
  section('Details', {
    billingDate: cardTerms.billingDay,
    validity: cardTerms.years,
    annualFee: cardTerms.annualFee,
    interestRate: cardTerms.interest,
    securePackage: card?.securePackage,
    deliveryType: card?.isDelivered ? 'toCustomAddress' : undefined,
    statementChannel: say('Email', 'Email'),
    emailAddress: customer.email,
    creditLimitIsVisible: true,
    creditLimitUrl: `${origin}/media/card-limits.pdf`,
  }),
];

const personSections = ({ customer }: Flow, { bankAccount }: Loan): readonly Element[] => {
  const { secondIds, email, phoneNumber } = customer;
  const person = section('PersonalInformation', {
    fullName: fullNameOf(customer),
    dateOfBirth: secondIds.dateOfBirth,
    email,
    phone: phoneNumber,
  });
  // Loans that aren't tied to a bank account show no section for it.
  if (!bankAccount) return [person];
  const account = {
    bankName: bankAccount.bank,
    accountHolderName: bankAccount.holder,
    accountNumber: bankAccount.number,
    accountType: 'VND',
  };
  return [person, section('DisbursementDetails', account)];
};

/** What the contract will say, to be looked through before anything is signed. */
export const summary: Step = {
  id: 'summary',
  element(flow) {
    const { customer, initData } = flow;
    const loan = loanOf(flow);
    // The journey comes to this step only with a new loan, and a flow whose loan has gone is moved
    // to `cancelled` when it is looked up. Getting here without one is therefore an error of the
    // program, not of the customer.
    if (!loan) throw new Error(`There is no contract ${initData.ApplicationCode}`);
    // `showContractInfo` tells whether another contract is still being paid off. One with 3 of 12
    // instalments paid counts; one with 12 of 12 doesn't, nor does a contract that is still new,
    // such as the one shown here.
    return {
      '@name': 'loanSignatureProductSummary',
      id: 'summary',
      applicationNumber: loan.contractNumber,
      loanType: loanTypeOf(flow),
      otpTarget: customer.phoneNumber,
      showContractInfo: customer.loans?.some(({ isNew, paid, term }) => !isNew && paid < term) ?? false,
      lenderName: loan.type === 'mobile' ? 'Yên Tử Bank' : undefined,
      signInDays: 7,
      consent,
      vastroLoaded,
      components: [
        ...(loan.card ? cardSections(flow, loan) : loanSections(flow, loan)),
        ...personSections(flow, loan),
      ],
    };
  },
  check: needs(consent, 'Vui lòng xác nhận thông tin', 'Please confirm what you told us'),
};
