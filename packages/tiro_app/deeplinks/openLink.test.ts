/*
 * Runs openLink against a core from linkCore and compares the screens it opened, as a list of
 * names with their arguments. The tables cover plain links first, then customers who are busy or
 * use a browser that lacks a screen, then web pages, contracts and open applications. A case
 * passes only if the whole list matches, so a second screen opened by mistake fails it too. Where
 * a case needs a repository or a page on the stack, it has to be there before openLink runs.
 */
import { err, ok } from 'neverthrow';
import type { NavigatorEntry } from 'sarvo_core';
import {
  INewPendingActionsRepository,
  type PendingActionModel,
  PendingActionsFailure,
} from 'sarvo_shared_core';
import { type ContractInfo, type ContractInfoFilter, IContractRepository } from 'tiro_domain';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { linkCore } from '../testing/linkCore.ts';
import { DeeplinkModel } from './DeeplinkModel.ts';
import { openLink } from './openLink.ts';
import { tellLinkProblem } from './tellLinkProblem.ts';

// Vitest lifts this above the imports, so the link targets get the mock as well. The last test
// counts its calls instead of looking for a message on the screen.
vi.mock('./tellLinkProblem.ts', () => ({ tellLinkProblem: vi.fn() }));

// Methods replaced with vi.spyOn, such as hasScreen, get their own code back before the next test.
beforeEach(() => void vi.restoreAllMocks());

const base = 'https://app.tiro.example/';
/**
 * A plain path gets the base in front, so deals becomes a full web address. One that holds a colon
 * and does not start with a slash is taken as it is: that lets tiro: links through, and also
 * webview links whose url parameter is not encoded.
 */
const model = (path: string) =>
  new DeeplinkModel(path.includes(':') && !path.startsWith('/') ? path : base + path);

/**
 * Gives back what was opened by the time openLink has ended. The comparisons use toEqual, which
 * takes an undefined argument for a missing one, so the offer case need not name utmMedium
 * although campaignOffer passes it.
 */
async function opens(path: string, options: Parameters<typeof linkCore>[0] = {}) {
  const { core, opened } = linkCore(options);
  await openLink(core, model(path));
  return opened;
}

/** "42" and its like stand for what the link says. */
test.each<[string, unknown[] | undefined]>([
  ['deals', ['home', { tab: 'communityDeals' }]],
  [
    'homeaction/showGetALoan',
    ['TiroContent/WebViewScreen', expect.objectContaining({ url: expect.stringMatching(/^https:/) })],
  ],
  ['homeaction/42', ['home', { tab: 'home', tabArguments: { messageId: '42' } }]],
  ['homeaction/42/more', undefined],
  ['inboxmsg', ['TiroHomeCore/InboxScreen', {}]],
  ['blogs', ['TiroContent/BlogsScreen']],
  ['blog/42?utm_source=a/b', ['TiroContent/BlogDetailsScreen', { blogId: '42' }]],
  ['blog', undefined],
  ['anything?next=/faq', ['TiroContent/FaqMenuScreen']],
  [
    'signContract?ApplicationCode=A1&ProductType=CL',
    ['TiroLoanSignature/LoanSignatureScreen', { applicationCode: 'A1', productType: 'CL' }],
  ],
  [
    'loanPending?ProductType=CL',
    ['TiroLoanOrigination/GetLoanWizard', { parameters: { productType: 'CL' }, fromPendingAction: false }],
  ],
  ['takeSelfie', ['TiroLoanOrigination/GetLoanWizard', { fromPendingAction: false }]],
  ['transactionSignature/7', ['SarvoCore/UnknownScreen']],
  ['home', ['home']],
  [
    'tiro://repayment/result/zalopay?code=1',
    [
      'TiroRepayment/RepaymentPaymentResultScreen',
      { map: { deeplink: 'tiro://repayment/result/zalopay?code=1', previousRouteName: 'home_screen' } },
    ],
  ],
  [
    'tiro://repayment/result/zalopay?title=%231&code=1',
    [
      'TiroRepayment/RepaymentPaymentResultScreen',
      {
        map: {
          deeplink: 'tiro://repayment/result/zalopay?title=%231&code=1',
          previousRouteName: 'home_screen',
        },
      },
    ],
  ],
  [
    'golden/foo/edit?phoneNumber=09&amount=1.5',
    ['TiroGolden/GoldenFooEditScreen', { phoneNumber: '09', amount: 1.5 }],
  ],
  ['golden/foo/edit?amount=abc', ['TiroGolden/GoldenFooEditScreen', {}]],
  ['term-of-use', ['TiroContent/FixedDocumentScreen', { type: 'termsOfUse', showCloseButton: false }]],
  ['loans', ['home', { tab: 'loans' }]],
  [
    'offer?utm_source=fb&utm_campaign=tet',
    ['TiroLoanOriginationUnified/OfferDeeplinkScreen', { utmSource: 'fb', utmCampaign: 'tet' }],
  ],
  ['qr', ['TiroTransactions/QrTransactionEntrypoint']],
  ['qr?fbclid=a', ['TiroTransactions/QrTransactionEntrypoint']],
  [
    'qr?utm_source=a&amount=5&zarsrc=1&utm_medium=b#c',
    ['TiroTransactions/QrTransactionEntrypoint', { deepLink: new URL(`${base}qr?amount=5#c`) }],
  ],
  ['qr?amount=5', ['TiroTransactions/QrTransactionEntrypoint', { deepLink: new URL(`${base}qr?amount=5`) }]],
  [
    'qr?transid=T%2F1%2B2%26x%23y',
    [
      'TiroTransactions/QrTransactionEntrypoint',
      { deepLink: new URL(`${base}qr?transid=T%2F1%2B2%26x%23y`) },
    ],
  ],
  [
    'signContract%3FApplicationCode%3DA1',
    ['TiroLoanSignature/LoanSignatureScreen', { applicationCode: 'A1', productType: undefined }],
  ],
  ['water', ['TiroTransactions/EbillTransactionEntrypoint', { serviceId: 'NUOC' }]],
  ['water?utm_source=fb', ['TiroTransactions/EbillTransactionEntrypoint', { serviceId: 'NUOC' }]],
  [
    'water%3Fgad_source%3D1%26gclid%3Da?fbclid=b',
    ['TiroTransactions/EbillTransactionEntrypoint', { serviceId: 'NUOC' }],
  ],
  ['water?month=5', undefined],
  ['vouchers?utm_campaign=vnpay_tet', ['TiroEVoucher/EVoucherIntroScreen', {}]],
  ['bills', ['TiroTransactions/EBillsSelectProviderScreen']],
  ['bills/result/42?answer=1', undefined],
  ['', undefined],
  ['?x=/offerScoring', undefined],
  ['100%', undefined],
  ['https://', ['home']],
])('%s', async (path, expected) => expect(await opens(path)).toEqual(expected ? [expected] : []));

// Since hasScreen is false for whatever it is asked, even a screen that exists counts as missing.
// The isOnPhones argument sets this answer apart from the one for transactionSignature/7, which
// opens UnknownScreen without arguments. The guest must get it without being sent to the sign-in
// first.
test.each(['mobiletopup', 'electric', 'water', 'bills', 'pay-bills', 'buy-load', 'setupDirectDebit'])(
  'a browser that lacks what the link %s asks for says that phones have it, to guests too',
  async (path) => {
    const { core, opened } = linkCore({ isGuest: true });
    vi.spyOn(core.navigator, 'hasScreen').mockReturnValue(false);
    await openLink(core, model(path));
    expect(opened).toEqual([['SarvoCore/UnknownScreen', { isOnPhones: true }]]);
  },
);

// The third value is what the dialog resolves to. Only false means leaving; true and undefined, a
// dialog closed without an answer, both keep the customer where they are. After leaving for
// getloan two entries are expected, because alone leads home before it opens the wizard, while
// loans needs just the one step home with its tab.
test.each([
  ['loans', 'stays', undefined, []],
  ['loans', 'wants to leave', false, [['home', { tab: 'loans' }]]],
  ['offer?utm_source=fb', 'stays', true, []],
  ['getloan', 'stays', true, []],
  [
    'getloan',
    'wants to leave',
    false,
    [['home'], ['TiroLoanOrigination/GetLoanWizard', { fromPendingAction: false }]],
  ],
  ['signContract', 'stays', true, []],
  ['blogs', 'is not led away', undefined, [['TiroContent/BlogsScreen']]],
])('a link to %s finds somebody who is signing a contract, and %s', async (path, _, answer, expected) => {
  const { core, opened } = linkCore();
  // No signature screen is on the stack here. The navigator merely says that one is open, which is
  // enough to count as being in the middle of something.
  vi.spyOn(core.navigator, 'isOpen').mockImplementation(({ screen }) => screen === 'LoanSignatureScreen');
  const ask = vi.spyOn(core.navigator, 'showDialog').mockResolvedValue(answer);
  await openLink(core, model(path));
  // Asking twice would be as wrong as not asking. Blogs open on top of the signature and take
  // nothing away, so nobody is asked there.
  expect(ask).toHaveBeenCalledTimes(path === 'blogs' ? 0 : 1);
  expect(opened).toEqual(expected);
});

/**
 * Holding input is what makes a page count as filled in, so no field has to be drawn or typed
 * into.
 */
const typeSomething = (page: NavigatorEntry) => void page.holdInput(() => {});
/**
 * A step counts as something to lose even when nothing is typed on it, so this case leaves the
 * input alone.
 */
const isRegistering = (page: NavigatorEntry) => {
  page.isStep = true;
};

test.each([
  ['loans', 'has typed something, and stays', typeSomething, true, []],
  ['loans', 'has typed something, and wants to leave', typeSomething, false, [['home', { tab: 'loans' }]]],
  ['loans', 'has proven a phone number, and stays', isRegistering, true, []],
  ['setupDirectDebit', 'has typed something, and stays', typeSomething, true, []],
])(
  'a link that leads home sooner or later, %s, finds somebody who %s',
  async (path, _, use, answer, expected) => {
    const { core, opened } = linkCore();
    const { stack } = core.navigator;
    const page = { kind: 'page', name: '', isFullscreenDialog: false, transition: 'standard' } as const;
    // The page goes straight onto the stack and not through the navigator's typed push, so it does
    // not show up in the opened list. It must be there before openLink looks at the stack.
    use(stack.push({ ...page, draw: () => null }));
    vi.spyOn(core.navigator, 'showDialog').mockResolvedValue(answer);
    await openLink(core, model(path));
    expect(opened).toEqual(expected);
  },
);

// The same path without a message leads to the inbox, as the first table shows. The message given
// along with the model is what makes the difference.
test('a tapped message opens itself', async () => {
  const { core, opened } = linkCore();
  await openLink(core, new DeeplinkModel('/inboxmsg', { message: { id: '42' } }));
  expect(opened).toEqual([['TiroHome/MessageDetailScreen', { message: { id: '42' } }]]);
});

describe('a page of the web', () => {
  const domains = ['shop.example'];

  // The address is opened in the form that URL parsing gives it: SHOP.example turns to lower case,
  // and the two dots at the root fall away, which leaves the path /a.
  test('is shown as it was checked', async () => {
    expect(
      await opens('webview?title=Tin%20mới&url=https%3A%2F%2FSHOP.example%2F..%2Fa', { domains }),
    ).toEqual([
      [
        'TiroContent/WebViewScreen',
        expect.objectContaining({ title: 'Tin mới', url: 'https://shop.example/a' }),
      ],
    ]);
  });

  // Both ways of encoding must end in the same address. The %2B inside it shows a decoding too
  // many, since it would turn into a plain plus, and the %26 in the title shows one too early,
  // since it would split the query after A.
  test.each([
    ['once', encodeURIComponent],
    ['twice', (address: string) => encodeURIComponent(encodeURIComponent(address))],
  ])('is shown with all that its address holds, encoded %s', async (_, encode) => {
    const url = 'https://shop.example/?id=1&from=a%2Bb+c#top';
    expect(await opens(`webview?url=${encode(url)}&title=A%26B`, { domains })).toEqual([
      ['TiroContent/WebViewScreen', expect.objectContaining({ title: 'A&B', url })],
    ]);
  });

  // The address is not encoded here, so its value ends at the first ampersand and title=T belongs
  // to the webview link. Its own utm_source stays, whereas qr links lose such marks.
  test('keeps what a campaign has marked it with', async () => {
    const url = 'https://shop.example/?utm_source=a';
    expect(await opens(`webview?url=${url}&title=T&fbclid=b`, { domains })).toEqual([
      ['TiroContent/WebViewScreen', expect.objectContaining({ title: 'T', url })],
    ]);
  });

  // The host evilshop.example ends with the listed name but not with a dot and that name, so it is
  // no subdomain. The refusal notice is put off by afterASecond and not awaited, so the list is
  // empty when it is compared.
  test.each(['https://evil.example/', 'https://evilshop.example/', 'shop.example', '/a', ''])(
    'is not shown: "%s"',
    async (url) => {
      expect(await opens(`webview?url=${url}`, { domains })).toEqual([]);
    },
  );
});

describe('a contract', () => {
  // Two credit cards are here on purpose: a link that names just that type cannot tell which is
  // meant and falls back to the loans tab. The other types have one contract, so the type alone
  // finds it.
  const contracts = [
    { contractType: 'cash', contractNumber: '1' },
    { contractType: 'bnpl', contractNumber: '2' },
    { contractType: 'creditCard', contractNumber: '3' },
    { contractType: 'creditCard', contractNumber: '4' },
    { contractType: 'lumar', contractNumber: '5' },
  ] as ContractInfo[];
  // A filter field that is left out matches everything, and two given fields must both match. Type
  // bnpl with number 1 would therefore find nothing, yet the table expects the cash contract 1:
  // the number counts for more than the type.
  const getContractInfo = async ({ contractType, contractNumber }: ContractInfoFilter) =>
    ok(
      contracts.filter(
        (it) =>
          (contractType ?? it.contractType) === it.contractType &&
          (contractNumber ?? it.contractNumber) === it.contractNumber,
      ),
    );
  const detail = (screen: string, contractNumber: string) => [
    `TiroSelfService/${screen}`,
    { contractNumber, fromDeepLink: true },
  ];
  const account = (screen: string, accountNumber: string) => [
    `TiroSelfService/${screen}`,
    { accountNumber, startOnFlexible: false },
  ];
  const loansTab = ['home', { tab: 'loans' }];

  // Where a contract is looked up, one that is not found leads to the loans tab, as number 9 does.
  // A number that is not made of digits, or a part too many, opens nothing at all. The
  // contractualdocs links open with number 7, which no contract in the list has.
  test.each<[string, unknown[] | undefined]>([
    ['loan_management/1?utm_source=sms', detail('CashDetailScreen', '1')],
    ['loan_management/9', loansTab],
    ['selfCare?contractType=BNPL&action=transactions', account('BnplTransactionsHistoryScreen', '2')],
    ['selfCare?contractType=creditCard', loansTab],
    ['selfCare?contractNumber=3&action=statements', account('CreditCardStatementsScreen', '3')],
    ['selfCare?contractNumber=1&contractType=bnpl', detail('CashDetailScreen', '1')],
    ['selfCare?contractNumber=9', loansTab],
    ['selfCare', loansTab],
    ['selfCare/lumar', detail('LumarOverviewScreen', '5')],
    ['credit_card/dashboard/3', detail('CreditCardDetailScreen', '3')],
    ['credit_card/statement/3', account('CreditCardStatementsScreen', '3')],
    ['credit_card/statement/x', undefined],
    ['credit_card/statement/3/x', undefined],
    [
      'contractualdocs/mobile/7',
      ['TiroSelfService/LoanContractsScreen', { accountNumber: '7', contractType: 'mobile' }],
    ],
    ['contractualdocs/lumar/7', ['TiroSelfService/LumarContractsScreen', { accountNumber: '7' }]],
    ['contractualdocs/cash/x', undefined],
  ])('%s', async (path, expected) => {
    const { core, opened } = linkCore();
    core.di.registerSingleton(IContractRepository, { getContractInfo });
    await openLink(core, model(path));
    expect(opened).toEqual(expected ? [expected] : []);
  });

  test('one that nobody knows takes nobody away from what they have opened meanwhile', async () => {
    const { core, opened } = linkCore();
    const page = { kind: 'page', name: '', isFullscreenDialog: false, transition: 'standard' } as const;
    core.di.registerSingleton(IContractRepository, {
      async getContractInfo() {
        // The page arrives while the contract is still being looked up, as if the customer had
        // gone on in the meantime. Without a check after the wait, the empty answer would take
        // them to the loans tab.
        core.navigator.stack.push({ ...page, draw: () => null });
        return ok([]);
      },
    });
    await openLink(core, model('selfCare?contractNumber=9'));
    expect(opened).toEqual([]);
  });
});

// The number is how many loanPending actions the repository gives, next to one takeSelfie action
// that must not count. With 0 the list is thus not empty, but it holds no application and leads
// home. With 2, exactly two items are expected, so takeSelfie is left out there too.
test.each<[number, unknown[]]>([
  [0, ['home']],
  [1, ['TiroLoanOrigination/GetLoanWizard', { parameters: { productType: 'CL' }, fromPendingAction: true }]],
  [
    2,
    ['TiroConfig/PendingActionsScreen', { items: [expect.anything(), expect.anything()], listLayout: false }],
  ],
])('with %i open applications, "loan" leads to them', async (count, expected) => {
  const { core, opened } = linkCore();
  const application: PendingActionModel = { id: '1', type: 'loanPending', metadata: { ProductType: 'CL' } };
  const items = [
    { id: '2', type: 'takeSelfie' } as const,
    ...new Array<PendingActionModel>(count).fill(application),
  ];
  const pendingActions: Partial<INewPendingActionsRepository> = { load: async () => ok(items) };
  core.di.registerSingleton(INewPendingActionsRepository, pendingActions as INewPendingActionsRepository);
  await openLink(core, model('loan'));
  expect(opened).toEqual([expected]);
});

// A failed load must not look like having no applications, which would lead home. Nothing opens,
// and the problem is told once.
test('who follows a link to their application without a connection reads that it does not open', async () => {
  const { core, opened } = linkCore();
  const load = async () => err(PendingActionsFailure.unexpected());
  core.di.registerSingleton(INewPendingActionsRepository, {
    load,
  } as Partial<INewPendingActionsRepository> as never);
  await openLink(core, model('loan'));
  expect([opened, vi.mocked(tellLinkProblem).mock.calls.length]).toEqual([[], 1]);
});
