/** Why a session ended. The identity service is told by this name. */
export type LogoutReason =
  | 'duplicateAccount'
  | 'guestLoginWhenLoggedIn'
  | 'inactivityThresholdExceeded'
  | 'phoneUpdated'
  | 'signedInOnOtherDevice'
  | 'tokenExpired'
  | 'userDisabling'
  | 'userLogout';
