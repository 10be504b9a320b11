import { boolean, element, settable } from 'dynamic_forms';

/** The back-end has changed what it knows of the customer, and the next steps need a token that says so. */
export class RefreshUserAccessToken extends element('refreshUserAccessToken', {
  tokenRefreshed: settable(boolean),
}) {}
