import type { Loan } from '../../customers/Contract.ts';
import { fullNameOf } from '../../customers/Customer.ts';
import type { Account } from '../../identity/IdentityState.ts';
import { refusal } from '../../replies.ts';
import { type Caller, customer } from '../Caller.ts';
import { findLoan } from '../contracts/loans.ts';
import { pdfOf } from '../contracts/pdf.ts';

const money = (amount: number) => `${Math.round(amount).toLocaleString('vi-VN')} VND`;

const day = (daysFromNow: number) =>
  new Date(Date.now() + daysFromNow * 86_400_000).toISOString().slice(0, 10).split('-').reverse().join('/');

const contract = (loan: Loan, customer: Account) =>
  pdfOf([
    [
      'HỢP ĐỒNG TÍN DỤNG',
      `Số: ${loan.contractNumber}`,
      '',
      'Bên cho vay: Công ty Tài chính Tarvel',
      `Bên vay: ${fullNameOf(customer)}`,
      `Số CCCD: ${customer.secondIds.idCard ?? ''}`,
      `Điện thoại: ${customer.phoneNumber}`,
      '',
      'Điều 1. Khoản vay',
      ['Sản phẩm', loan.product],
      ['Số tiền vay', money(loan.amount)],
      ['Thời hạn', `${loan.term} tháng`],
      ['Lãi suất', `${loan.interest.toLocaleString('vi-VN', { minimumFractionDigits: 2 })}% mỗi tháng`],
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

const schedule = ({ contractNumber, term, instalment, dueIn }: Loan) =>
  pdfOf([
    [
      'LỊCH TRẢ NỢ',
      `Hợp đồng số: ${contractNumber}`,
      '',
      ['Kỳ', 'Ngày đến hạn', 'Số tiền'],
      ...Array.from({ length: term }, (_, index) => [
        String(index + 1),
        day(dueIn + 30 * index),
        money(instalment),
      ]),
    ],
  ]);

/** What is made for one customer, by the kind of document. */
export const contractPapers = { contract, schedule } as const;

const isPaper = (kind: string): kind is keyof typeof contractPapers => kind in contractPapers;

/** By contract and kind: "3402210033-schedule". */
export function paperOf(caller: Caller, documentId: string): Uint8Array<ArrayBuffer> {
  const [contractNumber = '', kind = ''] = documentId.split('-');
  if (!isPaper(kind)) throw refusal(404);
  return contractPapers[kind](findLoan(caller, contractNumber), customer(caller));
}

/** What says the same to everybody. */
export const templates: Readonly<Record<string, () => Uint8Array<ArrayBuffer>>> = {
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
