/** The kinds of payment among which the classic journey lets the customer choose. */
export type RepaymentMethodType = 'eWallet' | 'cash' | 'bankTransfer' | 'internetBanking' | 'atmCard';
