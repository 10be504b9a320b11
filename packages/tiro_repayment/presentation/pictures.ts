/*
 * Draws the package's icons in code and registers them under asset paths as soon as the module is
 * imported. Payment methods come with finished markup, while method types and contracts only name
 * a motif, which draw turns into markup. register then gives each its path. The exported path
 * functions have to build the same paths, or a picture would be asked for under a key that nobody
 * registered.
 */
import { type Motif, mascot, picture, registerPictures } from 'sarvo_ui';
import type { RepaymentMethodType } from '../domain/methods/RepaymentMethodType.ts';
import type { RepaymentPaymentMethod } from '../domain/methods/RepaymentPaymentMethod.ts';

/**
 * Goes along with the path as imagePackage when a picture is shown. Importing it from here also
 * makes sure that the registration below has run.
 */
export const packageName = 'tiro_repayment';

const pathOf = (name: string) => `assets/icons/${name}.svg`;

/** A wallet's initials on its colour. */
export const mark = (color: string, initials: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64">
    <rect x="4" y="4" width="56" height="56" rx="14" fill="${color}"/>
    <text x="32" y="41" fill="#FFFFFF" font-family="sans-serif" font-size="26" font-weight="700" text-anchor="middle">${initials}</text>
  </svg>`;

/**
 * The Record asks for an entry for each RepaymentPaymentMethod, so a new method without a picture
 * does not compile.
 */
const methods: Readonly<Record<RepaymentPaymentMethod, string>> = {
  momo: mark('#A7126B', 'M'),
  shopee: mark('#C4431C', 'S'),
  viettel: mark('#C8102E', 'V'),
  zalo: mark('#0A5FC2', 'Z'),
  grabmoca: mark('#00793A', 'G'),
  vnpay: mark('#0B4A8F', 'VN'),
  onepay: picture('card'),
  bankTransferQr: picture('qrCode'),
  mobileBanking: picture('phone'),
};

/**
 * These are motif names and not markup yet, so they must pass through draw before register.
 */
const methodTypes: Readonly<Record<RepaymentMethodType, Motif>> = {
  eWallet: 'wallet',
  internetBanking: 'globe',
  bankTransfer: 'bank',
  atmCard: 'card',
  cash: 'cash',
};

type ContractPicture = 'cash' | 'goods' | 'bnpl' | 'vastro' | 'payLater' | 'creditCard';

const contracts: Readonly<Record<ContractPicture, Motif>> = {
  cash: 'cash',
  goods: 'television',
  bnpl: 'bag',
  vastro: 'wallet',
  payLater: 'clock',
  creditCard: 'card',
};

/**
 * For 'momo' this is assets/icons/method_momo.svg, the key that register makes from 'method' and
 * 'momo'. Change the prefix in both places or in neither.
 */
export const methodPicture = (method: RepaymentPaymentMethod): string => pathOf(`method_${method}`);
export const methodTypePicture = (type: RepaymentMethodType): string => pathOf(`type_${type}`);
export const contractPicture = (kind: ContractPicture): string => pathOf(`contract_${kind}`);

/**
 * The prefix keeps equal names apart: 'cash' is both a method type and a contract, and becomes
 * type_cash.svg and contract_cash.svg.
 */
const register = (prefix: string, pictures: Readonly<Record<string, string>>) =>
  Object.fromEntries(Object.entries(pictures).map(([name, markup]) => [pathOf(`${prefix}_${name}`), markup]));
const draw = (motifs: Readonly<Record<string, Motif>>) =>
  Object.fromEntries(Object.entries(motifs).map(([name, motif]) => [name, picture(motif)]));

// The pictures written out here have no path function. Screens ask for them by their path, so
// renaming one means changing its users as well.
registerPictures(packageName, {
  ...register('method', methods),
  ...register('type', draw(methodTypes)),
  ...register('contract', draw(contracts)),
  'assets/icons/voucher.svg': picture('gift'),
  'assets/icons/promise.svg': picture('calendar'),
  'assets/icons/promised.svg': picture('calendar', { badge: 'check' }),
  'assets/icons/interest.svg': picture('coins'),
  'assets/icons/no_calls.svg': picture('headset', { badge: 'cross' }),
  'assets/icons/quick.svg': picture('clock'),
  'assets/images/postponed.svg': mascot({ mood: 'unsure', holding: 'calendar' }),
});
