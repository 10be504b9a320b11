import { type ScreenArguments, screensOf } from 'sarvo_core';
import type { DateTime } from 'sarvo_shared_core';
import type { AddressModel } from 'tiro_domain';
import type { Visit } from './Appointment.ts';
import type { Pos, PosAppointmentType } from './Pos.ts';

export interface MapPosSelectionArguments extends ScreenArguments {
  readonly posList: readonly Pos[];
  /** The shops are those around the customer, and the map opens there. */
  readonly isNearby: boolean;
  /** Has the customer choose a time too, before the map closes. */
  readonly visit?: Visit | undefined;
}

interface PosChoice {
  readonly pos: Pos;
  readonly dateTime?: DateTime;
}

export interface FilterPosArguments extends ScreenArguments {
  readonly address: AddressModel | undefined;
  readonly appointmentType: PosAppointmentType;
}

export interface BookAppointmentArguments extends ScreenArguments {
  readonly pos: Pos;
  readonly visit: Visit;
}

export interface AppointmentConfirmationArguments extends BookAppointmentArguments {
  readonly dateTime: DateTime;
}

const screen = screensOf('TiroLoanShared');

export const PosScreens = {
  MapPosSelection: screen<MapPosSelectionArguments, PosChoice>('MapPosSelection'),
  /** Closes with the area, or with "reset". */
  FilterPos: screen<FilterPosArguments, AddressModel | 'reset'>('FilterPos'),
  /** Closes with the time that is booked. */
  BookAppointmentScreen: screen<BookAppointmentArguments, DateTime>('BookAppointmentScreen'),
  AppointmentConfirmationScreen: screen<AppointmentConfirmationArguments, true>(
    'AppointmentConfirmationScreen',
  ),
};
