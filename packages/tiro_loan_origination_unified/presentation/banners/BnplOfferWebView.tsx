import { useL10n } from 'sarvo_l10n';
import { WebViewScreen } from 'sarvo_ui_components';
import { hosts } from 'tiro_config';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

const url = `${hosts.payLaterUrl}product?utm_source=KUB&utm_medium=fixbanner`;

/** The page of the product that customers buy with now and pay for later. */
export function BnplOfferWebView() {
  const { kivoPaylater } = useL10n(L10nTiroLoanOriginationUnified);
  return <WebViewScreen arguments={{ title: kivoPaylater, url, showMenu: true }} />;
}
