/*
 * Dials the first hotline of the market's settings, without waiting for the outcome.
 */
import type { SarvoCore } from 'sarvo_core';
import { makeCall } from 'sarvo_ui_components';
import { MarketSettings } from 'tiro_config';

export const callCustomerService = ({ di }: Pick<SarvoCore, 'di'>): void =>
  void makeCall(di.get(MarketSettings).contact.hotlines[0]);
