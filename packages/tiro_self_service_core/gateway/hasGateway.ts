import { hasSdk, hosts } from 'tiro_config';

/** Whether India's accounts can be paid here: browsers need the lender's page in place of the gateway's SDK. */
export const hasGateway = hasSdk(hosts.providerPagesUrl);

/** What the card of such an account offers to whoever owes something. */
export const repayStep = hasGateway ? 'repay' : 'contactUs';
