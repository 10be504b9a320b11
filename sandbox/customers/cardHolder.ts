import type { Customer } from './Customer.ts';

/** A card in each state that the app tells apart. */
export const cardHolder: Customer = {
  id: '3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e0040',
  situation: 'credit cards in every state',
  firstName: 'Minh',
  middleName: 'Quang',
  lastName: 'Đỗ',
  phoneNumber: '0900000040',
  username: 'minh.do40',
  password: 'Tiro@2026',
  email: 'minh.do40@example.com',
  cuid: '90000040',
  accessLevel: 'public',
  secondIds: { idCard: '079090000040', dateOfBirth: '1990-11-02' },
  accounts: [
    {
      kind: 'creditCard',
      accountNumber: '6100022104018',
      limit: 60_000_000,
      interest: 2.9,
      dueIn: 11,
      card: { lastDigits: '4018', isFullyKnown: false },
      otherCards: [
        { lastDigits: '4026', isVirtual: true, ecommerce: 'OFF' },
        { lastDigits: '4034', status: 'INACTIVE', delivery: '100', ecommerce: 'OFF' },
        { lastDigits: '4042', status: 'INACTIVE', isVirtual: true, ecommerce: 'OFF' },
        { lastDigits: '4059', isRenewed: true, delivery: '70' },
        { lastDigits: '4067', status: 'RENEWED', isRenewed: true, delivery: '91' },
        { lastDigits: '4075', status: 'INACTIVE', isLocked: true, delivery: '100' },
        { lastDigits: '4083', status: 'BLOCKED', blocks: ['CUSTOMER'] },
        { lastDigits: '4091', status: 'BLOCKED', blocks: ['COLLECTION'] },
        { lastDigits: '4109', status: 'BLOCKED', blocks: ['PARTIALKYC'] },
        { lastDigits: '4117', status: 'BLOCKED', blocks: ['LOST'] },
        { lastDigits: '4125', ecommerce: 'ALERT_ON' },
        { lastDigits: '4133', ecommerce: '' },
        { lastDigits: '4141', status: 'CANCELLED' },
      ],
      purchases: [
        { daysAgo: 2, amount: 640_000, title: 'Ăn uống', merchant: 'Quán Sen Vàng' },
        { daysAgo: 12, amount: 4_300_000, title: 'Nội thất', merchant: 'Nội thất Gỗ Xanh' },
      ],
    },
  ],
};
