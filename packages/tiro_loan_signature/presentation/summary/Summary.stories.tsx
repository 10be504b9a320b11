/*
 * Shows whole summaries, and the screen after signing, from made-up definitions in Storybook. show
 * turns a definition into a story: it reads the JSON into a form once, when the module loads, and
 * the story draws that form. section and summaryOf build the nested definitions, so each story
 * states just what sets its kind of loan apart.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { JsonFormManager } from 'dynamic_forms';
import { FormElementView, FormRenderer, renderer } from 'dynamic_forms/rendering';
import { ScrollView } from 'react-native';
import { LoanSignatureApplicationCompleted } from '../../domain/completion/ApplicationCompleted.ts';
import { LoanSignatureProductSummary } from '../../domain/summary/ProductSummary.ts';
import { Sections } from '../shared/Sections.tsx';
import { SummaryContent } from './SummaryContent.tsx';
import { summaryElements } from './summaryElements.ts';

const meta = { title: 'Screens/What is signed', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

/**
 * Stands in for both the log writer and dispatch, so nothing done in a story changes its form.
 */
const act = () => {};
/**
 * summaryElements already holds a renderer for LoanSignatureProductSummary, the full view with its
 * footer. The plain content is added after it, and the stories count on that later entry being the
 * one used, so keep the order.
 */
const renderers = [
  ...summaryElements.filter((it) => 'View' in it),
  // Without the buttons around them.
  renderer(LoanSignatureProductSummary, SummaryContent),
  renderer(LoanSignatureApplicationCompleted, ({ element }) => (
    <Sections>
      {element.components.map((component, index) => (
        <FormElementView key={String(index)} element={component} />
      ))}
    </Sections>
  )),
];
/**
 * Both lists have to cover what a definition names: types to read it, renderers to draw it. A type
 * used in a new story belongs here first.
 */
const types = [
  ...summaryElements.map((it) => ('View' in it ? it.Type : it)),
  LoanSignatureApplicationCompleted,
];

function show(definition: object): StoryObj {
  const forms = new JsonFormManager({ w: act });
  forms.init(JSON.stringify(definition), types);
  // Without a form the story stays an empty scroll view. An element that cannot be drawn leaves
  // nothing either, because the fallback gives null.
  const { form } = forms;
  return {
    render: () => (
      <ScrollView tabIndex={0}>
        {form && <FormRenderer form={form} renderers={renderers} dispatch={act} fallback={() => null} />}
      </ScrollView>
    ),
  };
}

const section = (name: string, properties: object) => ({
  '@name': `loanSignatureProductSummary${name}Section`,
  ...properties,
});
/**
 * showContractInfo is true for each loan type, but SummaryContent passes the contract note on for
 * 'CashLoan' alone.
 */
const summaryOf = (loanType: string, components: readonly object[]) => ({
  '@name': 'loanSignatureProductSummary',
  applicationNumber: '3402210033',
  loanType,
  otpTarget: '0900000003',
  showContractInfo: true,
  components,
});

export const CashLoan = show(
  summaryOf('CashLoan', [
    section('FinancedAmount', { financedAmount: 21_000_000, amountToBeDisbursed: 21_000_000 }),
    section('InstalmentPlan', {
      loanTerm: 12,
      interestRate: '2.2',
      fees: [{ '@name': 'loanSignatureFee', label: 'Gói An tâm Tài chính', amount: 42_000 }],
      totalInstallmentPerMonth: 2_254_000,
    }),
    section('PersonalInformation', { fullName: 'Trịnh Ngọc Lan', dateOfBirth: '1988-02-27' }),
  ]),
);

/**
 * The sums agree: 30,900,000 less 6,000,000 paid down leaves 24,900,000 to finance. lenderName is
 * added beside summaryOf and brings up the warning about the lender.
 */
export const Goods = show({
  ...summaryOf('ProductLoan', [
    section('FinancedAmount', {
      commodities: [
        {
          '@name': 'loanSignatureCommodity',
          label: 'Trả góp xe máy',
          items: [{ '@name': 'loanSignatureCommodityItem', label: 'Xe máy điện', amount: 30_900_000 }],
        },
      ],
      totalPrice: 30_900_000,
      downPayment: 6_000_000,
      financedAmount: 24_900_000,
    }),
  ]),
  lenderName: 'Yên Tử Bank',
});

export const Card = show(
  summaryOf('PersonalCard', [
    section('Details', { billingDate: 5, validity: 5, annualFee: 199_000, deliveryType: 'toCustomAddress' }),
  ]),
);

/**
 * Both offers are built from their type alone and share one value.
 */
export const Signed = show({
  '@name': 'loanSignatureApplicationCompleted',
  contractNumber: '3402210033',
  loanType: 'CashLoan',
  components: [
    { '@name': 'loanSignatureDisbursement', bankAccount: true, cash: true },
    { '@name': 'loanSignatureNextSteps', activateCard: true, tarvelZone: true },
    { '@name': 'loanSignatureRepaymentOptions' },
    {
      '@name': 'loanSignatureInstantOffers',
      offers: ['cash_loan', 'pellor_loan'].map((type) => ({
        '@name': 'loanSignatureInstantOffer',
        type,
        value: 30_000_000,
      })),
    },
  ],
});
