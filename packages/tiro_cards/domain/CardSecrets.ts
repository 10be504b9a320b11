/** What stands on a card for its holder alone. It lives in the state of the screen that shows it, and nowhere else. */
export interface CardSecrets {
  readonly pcid: string;
  readonly number: string;
  readonly cvv: string;
}
