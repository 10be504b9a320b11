import { initDateFormats } from '../dates/marketDates.ts';
import { CurrencyFormatter } from '../money/CurrencyFormatter.ts';
import { initFullNameFormat } from '../names/fullName.ts';
import type { SarvoSharedSettings } from './SarvoSharedSettings.ts';

/** From here on dates, amounts and names are written the market's way. */
export function initMarketFormats(settings: SarvoSharedSettings): void {
  initDateFormats(settings.formatConfig);
  CurrencyFormatter.init(settings.currencyCode);
  initFullNameFormat(settings.fullNameFormat);
}
