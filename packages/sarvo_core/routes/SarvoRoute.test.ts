/*
 * Checks the paths that routes are found by, one row for each way to name the package part:
 * module, packageName, or a prefix, here an empty one.
 */
import { expect, test } from 'vitest';
import { fullPath, type SarvoRoute, sarvoRoute } from './SarvoRoute.ts';

test.each<[string, Partial<SarvoRoute>]>([
  [
    'tiro_repayment/repayment_contract_list_screen',
    { packageName: 'TiroRepayment', routeName: 'repayment_contract_list_screen' },
  ],
  [
    'tiro_e_voucher_core/evoucher/evoucher_intro',
    { packageName: 'TiroEVoucherCore', routeName: 'evoucher/evoucher_intro' },
  ],
  ['sarvo_shared_prod/dev_tools', { module: 'SarvoSharedProd', routeName: 'dev_tools' }],
  ['tiro_cards/dev_tools', { module: 'SarvoSharedProd', packageName: 'TiroCards', routeName: 'dev_tools' }],
  ['tiro_home/home', { module: 'TiroHome', routeName: 'Home' }],
  ['tiro_home//x', { module: 'TiroHome', routeName: '//x' }],
  ['/', { prefix: '', routeName: '/' }],
])('%s', (path, fields) => {
  // The row's fields come last and replace these defaults, so a row with packageName alone also
  // shows that it wins over module "M".
  expect(fullPath(sarvoRoute({ module: 'M', type: 'S', routeName: '', child: () => null, ...fields }))).toBe(
    path,
  );
});
