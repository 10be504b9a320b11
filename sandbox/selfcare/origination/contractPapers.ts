/*
 * Writes the papers of a loan or a card as PDFs, filled in from the loan, the customer and the
 * caller's world. Each paper is a list of pages made of lines and rows of cells, which pdfOf
 * draws; nothing is stored, so a paper is made anew each time it is asked for. Papers are reached
 * by an id of contract number and kind, in two ways: by the kinds used here, or by the names that
 * a contract's documents have later. Texts without customer data are kept apart as templates.
 */
import { type DateTime, toLocal } from 'sarvo_shared_core/DateTime';
import { cardTerms, type Loan } from '../../customers/Contract.ts';
import { fullNameOf } from '../../customers/Customer.ts';
import type { Account } from '../../identity/IdentityState.ts';
import { refusal } from '../../replies.ts';
import { type Caller, customer } from '../Caller.ts';
import { dateOf, findLoan, numbersOf } from '../contracts/loans.ts';
import { pdfOf } from '../contracts/pdf.ts';

/**
 * Vietnamese grouping uses dots: 5000000 becomes "5.000.000 VND".
 */
const money = (amount: number) => `${Math.round(amount).toLocaleString('vi-VN')} VND`;

/**
 * The ISO text is year-month-day; splitting and reversing it gives day/month/year.
 */
const day = (date: DateTime) => toLocal(date).toPlainDate().toString().split('-').reverse().join('/');

/**
 * At least two decimals, after a comma: 1.5 is shown as "1,50%".
 */
const monthly = (interest: number) =>
  `${interest.toLocaleString('vi-VN', { minimumFractionDigits: 2 })}% mỗi tháng`;

/**
 * Has to come first on its page, because pdfOf takes the first line as the heading. The empty
 * strings are blank rows.
 */
const parties = (title: string, { contractNumber }: Loan, customer: Account) => [
  title,
  `Số: ${contractNumber}`,
  '',
  'Bên cho vay: Công ty Tài chính Tarvel',
  `Bên vay: ${fullNameOf(customer)}`,
  `Số CCCD: ${customer.secondIds.idCard ?? ''}`,
  `Điện thoại: ${customer.phoneNumber}`,
  '',
];

/**
 * The second page needs a heading of its own as its first line. Pairs are drawn as two columns and
 * are not wrapped, so long text belongs in plain strings, as the clauses are.
 */
const contract = (loan: Loan, customer: Account) =>
  pdfOf([
    [
      ...parties('HỢP ĐỒNG TÍN DỤNG', loan, customer),
      'Điều 1. Khoản vay',
      ['Sản phẩm', loan.product],
      ['Số tiền vay', money(loan.amount)],
      ['Thời hạn', `${loan.term} tháng`],
      ['Lãi suất', monthly(loan.interest)],
      ['Trả góp mỗi tháng', money(loan.instalment)],
    ],
    [
      'NGHĨA VỤ CỦA CÁC BÊN',
      'Điều 2. Bên cho vay giải ngân trong một ngày làm việc sau khi hợp đồng được ký.',
      'Điều 3. Bên vay trả góp đúng hạn vào ngày ghi trong lịch trả nợ. Khoản trả chậm chịu phí theo biểu phí hiện hành.',
      'Điều 4. Bên vay có thể trả nợ trước hạn bất cứ lúc nào.',
      'Điều 5. Hợp đồng được ký bằng mã xác thực một lần gửi đến số điện thoại của Bên vay.',
    ],
  ]);

/**
 * The customer is not needed, but the parameter keeps its place so that every paper can be called
 * with the same three arguments. The rows have three cells like the row of titles, which is what
 * lines the columns up.
 */
const schedule = (loan: Loan, _: Account, caller: Caller) =>
  pdfOf([
    [
      'LỊCH TRẢ NỢ',
      `Hợp đồng số: ${loan.contractNumber}`,
      '',
      ['Kỳ', 'Ngày đến hạn', 'Số tiền'],
      ...numbersOf(loan).map((number) => [
        String(number),
        day(dateOf(caller, loan, number)),
        money(loan.instalment),
      ]),
    ],
  ]);

const cardContract = (loan: Loan, customer: Account) =>
  pdfOf([
    [
      ...parties('HỢP ĐỒNG THẺ TÍN DỤNG', loan, customer),
      'Điều 1. Thẻ tín dụng',
      ['Hạn mức', money(loan.amount)],
      ['Hiệu lực', `${cardTerms.years} năm`],
      ['Ngày sao kê', `Ngày ${cardTerms.billingDay} mỗi tháng`],
    ],
  ]);

/**
 * Without a secure package, or with one of price 0, its row is left out altogether.
 */
const cardFees = ({ card }: Loan) =>
  pdfOf([
    [
      'BIỂU PHÍ THẺ',
      ['Phí thường niên', money(cardTerms.annualFee)],
      ['Lãi suất', monthly(cardTerms.interest)],
      ...(card?.securePackage ? [['Gói An Tâm Dùng Thẻ', `${money(card.securePackage)} mỗi tháng`]] : []),
    ],
  ]);

/** What is made for one customer, by the kind of document. */
export const loanPapers = { contract, schedule } as const;
export const cardPapers = { agreement: cardContract, fees: cardFees } as const;
/**
 * The kinds share one namespace here: a key in both groups would silently give the card's paper,
 * as that is spread last.
 */
const papers = { ...loanPapers, ...cardPapers };

const isPaper = (kind: string): kind is keyof typeof papers => kind in papers;

/** By contract and kind: "3402210033-schedule". */
export function paperOf(caller: Caller, documentId: string): Uint8Array<ArrayBuffer> {
  // The hyphen separates the two parts, so neither may contain one. An id without a hyphen has an
  // empty kind and is refused with 404.
  const [contractNumber = '', kind = ''] = documentId.split('-');
  if (!isPaper(kind)) throw refusal(404);
  return papers[kind](findLoan(caller, contractNumber), customer(caller), caller);
}

/** As the documents of a contract name it later: "3402210033-application_form". */
export function signedPaperOf(caller: Caller, documentId: string): Uint8Array<ArrayBuffer> | undefined {
  const [contractNumber, type] = documentId.split('-');
  // Unlike paperOf, an unknown contract or a caller without an account gives undefined instead of
  // a refusal, and the caller of this function decides what follows.
  const loan = caller.account?.loans?.find((it) => it.contractNumber === contractNumber);
  if (!loan) return undefined;
  if (type === 'gtc') return templates.GTC?.();
  // The name of the document does not say whether it is about a card; the loan does. For the same
  // "application_form" a loan with a card gives cardContract and any other gives contract.
  const [agreement, figures] = loan.card
    ? ([cardContract, cardFees] as const)
    : ([contract, schedule] as const);
  // Every type besides gtc and application_form ends up at the second paper, the fees or the
  // schedule.
  return (type === 'application_form' ? agreement : figures)(loan, customer(caller), caller);
}

/** What says the same to everybody. */
export const templates: Readonly<Record<string, () => Uint8Array<ArrayBuffer>>> = {
  // The entries are functions, so a PDF is built only when asked for. signedPaperOf uses this key
  // by name; were it renamed, gtc would give undefined there.
  GTC: () =>
    pdfOf([
      [
        'ĐIỀU KHOẢN CHUNG',
        'Các điều khoản này là một phần của hợp đồng tín dụng giữa Tarvel và khách hàng.',
        'Khách hàng nhận thông báo về khoản vay qua ứng dụng và tin nhắn.',
      ],
      [
        'BẢO VỆ DỮ LIỆU',
        'Tarvel chỉ dùng dữ liệu của khách hàng để thực hiện hợp đồng và theo quy định của pháp luật.',
      ],
    ]),
  ESERVICE: () =>
    pdfOf([
      [
        'ĐĂNG KÝ DỊCH VỤ ĐIỆN TỬ',
        'Khách hàng đồng ý ký hợp đồng và nhận thông báo bằng phương tiện điện tử.',
        'Chữ ký tay trên màn hình có giá trị như chữ ký trên giấy.',
      ],
    ]),
  ADS: () =>
    pdfOf([
      [
        'THÔNG TIN QUẢNG CÁO',
        'Khách hàng đồng ý nhận thông tin về sản phẩm và ưu đãi của Tarvel. Khách hàng có thể từ chối bất cứ lúc nào.',
      ],
    ]),
};
