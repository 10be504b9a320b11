/*
 * Turns the global properties held in a moment into a flat record of text dimensions. Each
 * property is first put under its dimension's name, with the insider flag spelled out as text, and
 * the undefined ones are then dropped.
 */
import type { Dimensions } from 'sarvo_shared_core';
import type { Moment } from '../../domain/TrackingChannel.ts';

/** The global properties that are set, by the names of their dimensions. */
export function globalDimensions({ global: properties }: Moment): Dimensions {
  const { isInsider, journeyType } = properties;
  const all = {
    Prop_userid: properties.userId,
    cd_transaction_number: properties.transactionNumber,
    cd_user_insider: isInsider === undefined ? undefined : String(isInsider),
    cd_isprod: isInsider === undefined ? undefined : String(!isInsider),
    Prop_journey_type: journeyType === 'VirtualCard' ? 'VCC' : journeyType,
    cd_offerid: properties.offerId,
    cd_contract_number: properties.contractNumber,
    cd_loan_type: properties.loanType,
    Prop_user_type: properties.userType,
    cd_appversion: properties.appVersion,
    cd_user_internal_id: properties.cuid,
    cd_session_id: properties.sessionId,
    cd_previous_screen: properties.previousScreen,
    cd_phone_number: properties.phoneNumber,
    cd_abtest: properties.abTest,
  };
  // Only undefined is dropped, so spreading the result over another record cannot blank a value
  // there. With isInsider true and nothing else set, cd_user_insider 'true' and cd_isprod 'false'
  // remain.
  return Object.fromEntries(
    Object.entries(all).filter((entry): entry is [string, string] => entry[1] !== undefined),
  );
}
