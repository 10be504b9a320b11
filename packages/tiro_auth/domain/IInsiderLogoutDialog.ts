import { token } from 'sarvo_core';

/** Offers the lender's own staff, once signed out, to become insiders again. */
export interface IInsiderLogoutDialog {
  show(): void;
}
export const IInsiderLogoutDialog = token<IInsiderLogoutDialog>('IInsiderLogoutDialog');
