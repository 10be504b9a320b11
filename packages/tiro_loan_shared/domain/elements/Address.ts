/*
 * Describes a postal address in a form: plain entries are set on the address itself, places on
 * their own optional `CodeValue` elements.
 */
import { element, optional, optionalChild, settable, text } from 'dynamic_forms';
import { CodeValue } from './CodeValue.ts';

const entry = settable(optional(text));
const place = optionalChild(CodeValue);

export class Address extends element('address', {
  block: entry,
  blockSet: entry,
  district: place,
  floor: entry,
  houseNumber: entry,
  landmark: entry,
  locality: place,
  region: place,
  street: entry,
  subDistrict: place,
  ward: place,
  zipCode: place,
}) {}
