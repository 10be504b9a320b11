/*
 * Decides what an opened link does, by an ordered table of pairs: a test on the link and the
 * `Open` that answers it. The tests read the whole text, the path, the first segment or the parsed
 * URI, and where several would match, their order decides: '/blogs' stands before '/blog', which
 * its own text contains. The actions come from the neighbouring target modules and are wrapped
 * here, for instance to ask for a sign-in first or to explain a screen that is absent. A link
 * without a `uri` goes home once the text rules above that point have failed, so the rules after
 * it can count on one.
 */
import { UnknownScreenType } from 'sarvo_core';
import { AuthScreens } from 'tiro_auth';
import { lender } from 'tiro_config';
import { openHelp, Screens } from 'tiro_domain';
import { PersonalScreens } from 'tiro_personal_core';
import { tellOrders } from '../shell/followOrders.ts';
import { bill, cards, qrPayment, repaymentContracts } from './accountTargets.ts';
import { behindSignIn } from './behindSignIn.ts';
import {
  answeredMandate,
  openContractualDocuments,
  openCreditCard,
  openLoanManagement,
  openSelfCare,
  setUpDirectDebit,
} from './contractTargets.ts';
import type { Open } from './DeeplinkContext.ts';
import { homeAction } from './homeAction.ts';
import { alone } from './leadHome.ts';
import { linkedPage } from './linkedPage.ts';
import {
  campaignOffer,
  loanSignature,
  loanWizard,
  openApplications,
  twoWheelerShop,
  unifiedLoanWizard,
} from './loanTargets.ts';
import type { OpenedDeeplink } from './OpenedDeeplink.ts';
import { scannedShop } from './scannedShop.ts';
import {
  blogPost,
  byCustomer,
  generalFeedback,
  home,
  journeyFeedback,
  nothing,
  repaymentResult,
  screen,
  signIn,
  tab,
} from './targets.ts';
import { whereThere } from './whereThere.ts';

/**
 * Shared by three rules. '/buy-giftcard' needs a rule of its own, because its text has a hyphen
 * before 'giftcard' and so does not contain '/giftcard'. The empty arguments matter too: `screen`
 * compares them with those of the screen on top.
 */
const vouchers = behindSignIn(screen(Screens.EVoucherIntroScreen, { arguments: {} }));

/**
 * The look for the screen stands outermost, so that guests are not sent through a sign-in for a
 * screen the navigator does not have. `true` is what the page shown instead gets as `isOnPhones`.
 */
const mandates = whereThere(Screens.DirectDebitDetailScreen, true, behindSignIn(alone(setUpDirectDebit)));
/**
 * Read once, when the module loads. It does not decide whether the bill screens open: `whereThere`
 * asks the navigator for that, and passes this value on as `isOnPhones` only when the provider
 * screen is absent.
 */
const hasPayoo = lender.payooMerchantId !== '';
/** Bills and phone credit. */
const bills = (open: Open) => whereThere(Screens.EBillsSelectProviderScreen, hasPayoo, behindSignIn(open));

/** What other versions of the app can do. */
const notHere = screen(UnknownScreenType);

/**
 * The test gets the link alone and must answer at once. What depends on the session or on the open
 * screens belongs in the action, which gets the whole context and may be asynchronous.
 */
type Rule = readonly [matches: (link: OpenedDeeplink) => boolean, open: Open];

/** The text may stand anywhere, in the query too. */
const has =
  (...texts: readonly string[]) =>
  ({ text }: OpenedDeeplink) =>
    texts.some((part) => text.includes(part));

/**
 * Searches `path` where `has` searches `text`. A part is enough, so 'golden/foo/view' matches
 * whatever stands before or after it.
 */
const pathHas =
  (part: string) =>
  ({ path }: OpenedDeeplink) =>
    path.includes(part);

/**
 * Compares the whole first segment, since `includes` runs on the list and not on a string. A link
 * that begins with 'loans' does not match `begins('loan')`, so both have rules of their own.
 * Letter case counts.
 */
const begins =
  (...segments: readonly string[]) =>
  ({ firstSegment }: OpenedDeeplink) =>
    segments.includes(firstSegment);

/**
 * `void` makes the action return nothing, so whoever runs it does not wait for `tellOrders`.
 */
const whatBecame: Open = ({ core }) => void tellOrders(core);

/**
 * Another firm sends the customer back, and no screen waited for them: the app was closed or loaded anew meanwhile.
 * Whoever has gone on to something else stays there, and reads what came of it all the same.
 */
const byWhoCameBack = (open: Open): Open => {
  // Wrapped once, while the table is built; the choice between the two falls anew at each opening.
  // If the navigator can pop, `open` is left out and no sign-in is asked for. For '/bills/result'
  // both ways end in `whatBecame`, and only the sign-in before it differs.
  const opened = behindSignIn(open);
  return (context) => (context.core.navigator.canPop() ? whatBecame : opened)(context);
};

/**
 * With a query the link falls through to the rules below: 'electric' matches, 'electric?a=1' does
 * not. A missing `uri` does not match either, since `undefined` is not the empty text.
 */
const beginsWithoutQuery = (segment: string) => (link: OpenedDeeplink) =>
  begins(segment)(link) && link.uri?.search === '';

/** Which screen a link opens: that of the first rule that matches. */
export const rules: readonly Rule[] = [
  // First of all: what Payoo or the gateway says stands in the link, and may hold any text. It is kept already.
  [has('/bills/result', '/gateway/result'), byWhoCameBack(whatBecame)],
  [has('/deals'), tab('communityDeals')],
  [has('/buy-giftcard'), vouchers],
  [has('/homeaction'), homeAction],
  [
    (link) => has('/inboxmsg')(link) && link.model.message !== undefined,
    ({ core, link }) =>
      core.navigator.pushTyped(Screens.MessageDetailScreen, { arguments: { message: link.model.message } }),
  ],
  [has('/messaging', '/inbox'), screen(Screens.InboxScreen, { arguments: {} })],
  [has('credit_card/manage_card', 'credit_card/loyalty_dashboard'), behindSignIn(cards)],
  [has('/contractualdocs'), behindSignIn(openContractualDocuments)],
  [has('/selfCare'), behindSignIn(openSelfCare)],
  [has('/credit_card'), behindSignIn(openCreditCard)],
  [has('/loan_management'), behindSignIn(openLoanManagement)],
  [has('/blogs'), screen(Screens.BlogsScreen)],
  [has('/blog'), blogPost],
  [has('/appfeedback'), generalFeedback],
  [has('/faq'), ({ core }) => openHelp(core)],
  [has('/documents'), screen(Screens.DocumentsMenuScreen)],
  [has('/details'), byCustomer(home, screen(PersonalScreens.PersonalDetailsScreenV2))],
  [has('/forgot-passcode'), screen(AuthScreens.PinPassRecoveryEntryScreen)],
  [has('/getloan', '/loanApplication', '/takeSelfie'), behindSignIn(loanWizard)],
  [has('/uploadDocument'), screen(Screens.DocumentsMenuScreen)],
  [has('/signContract'), behindSignIn(loanSignature)],
  [has('/transactionSignature', '/zavoPriceChange', '/zavoFinancing'), notHere],
  [
    has('/userMustChangePassword'),
    behindSignIn(screen(Screens.ChangePasswordSetPasswordScreen, { arguments: { canGoBack: true } })),
  ],
  [has('/setupDirectDebit'), mandates],
  [has('/mandates/result'), byWhoCameBack(answeredMandate)],
  [has('/accounts/result'), byWhoCameBack(loanWizard)],
  [has('/limitedOffer'), behindSignIn(loanWizard)],
  [has('/giftcard'), vouchers],
  [has('/two_wheeler'), behindSignIn(twoWheelerShop)],
  [has('/home'), home],
  [(link) => has('/repayment/result', 'vnpay')(link) || link.text.startsWith('gc-'), repaymentResult],
  [has('getlumarloan', 'getcashloan', 'getemicard', '/campaign'), behindSignIn(loanWizard)],

  [({ uri }) => uri === undefined, home],
  [pathHas('golden/foo/view'), screen(Screens.GoldenFooViewScreen, { arguments: {} })],
  [has('/feedback?'), journeyFeedback],
  [
    pathHas('golden/foo/edit'),
    ({ core, link }) => {
      // The fallback keeps a missing parameter from turning into a number, as `Number(null)` would
      // be 0. '150' is passed on as 150, while '12abc' becomes NaN and reaches the screen as
      // `undefined`.
      const amount = Number(link.query('amount') ?? Number.NaN);
      return core.navigator.pushTyped(Screens.GoldenFooEditScreen, {
        arguments: {
          phoneNumber: link.query('phoneNumber'),
          amount: Number.isFinite(amount) ? amount : undefined,
        },
      });
    },
  ],

  [begins(''), nothing],
  [begins('loan'), byCustomer(signIn, openApplications)],
  [pathHas('repayment/contract_selection'), behindSignIn(repaymentContracts)],
  [begins('hot_deals', 'discounts', 'community-deals', 'marketplace'), tab('communityDeals')],
  [has('/offerScoring', '/loanPending'), behindSignIn(unifiedLoanWizard)],
  [begins('login', 'log-in'), signIn],
  [begins('webview'), linkedPage],
  [
    begins('term-of-use'),
    ({ core }) =>
      core.navigator.pushTyped(Screens.FixedDocumentScreen, {
        arguments: { type: 'termsOfUse', showCloseButton: false },
      }),
  ],
  [begins('loans'), tab('loans')],
  [begins('map'), tab('communityDeals')],
  [begins('cuidPairing'), behindSignIn(screen(AuthScreens.SecondIdVindarPairingScreen))],
  [begins('offer'), campaignOffer],
  [pathHas('/gps'), scannedShop],
  [begins('vouchers'), vouchers],

  [beginsWithoutQuery('mobiletopup'), bills(screen(Screens.EloadsTransactionEntrypoint))],
  [beginsWithoutQuery('electric'), bills(bill('DIEN'))],
  [beginsWithoutQuery('water'), bills(bill('NUOC'))],
  [begins('qr'), behindSignIn(qrPayment)],
  [begins('bills', 'pay-bills'), bills(screen(Screens.EBillsSelectProviderScreen))],
  [begins('loads_ph', 'buy-load'), bills(screen(Screens.EloadsTransactionEntrypoint))],
  [begins('transaction_qr', 'pay-qr'), behindSignIn(screen(Screens.QrTransactionEntrypoint))],
  [begins('lazada', 'transaction'), behindSignIn(screen(Screens.MakeAPaymentScreen))],
];
