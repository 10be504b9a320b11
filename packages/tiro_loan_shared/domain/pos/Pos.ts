import type { AddressModel, PosSelectionArguments } from 'tiro_domain';

/** A shop where customers finish an application, fetch their card or ask about a motorbike. */
export interface Pos {
  readonly shopCode: string;
  readonly shopName: string;
  readonly shopAddress: string;
  /** In degrees. */
  readonly position: { readonly latitude: number; readonly longitude: number } | undefined;
  /** In metres, from where the customer looked for shops. */
  readonly distance: number | undefined;
}

export type PosAppointmentType = PosSelectionArguments['appointmentType'];

/** Where to look for shops: around a position, or in an area. */
export type PosSearch = { readonly latitude: number; readonly longitude: number } | AddressModel;

/** The shop as one line: its name and where it is. */
export const posInfoOf = ({ shopName, shopAddress }: Pos): string =>
  [shopName, shopAddress].filter(Boolean).join(', ');
