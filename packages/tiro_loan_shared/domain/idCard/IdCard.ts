/*
 * Describes two cards as form elements, built from the same kinds of entry. `IdCard` gets its
 * picture, flow stage and completion from `CapturedElement`. `PanCard` builds on
 * `CompletedElement` directly and therefore declares its own `image`.
 */
import {
  boolean,
  child,
  dateTime,
  dateTimeAs,
  element,
  oneOf,
  optional,
  optionalChild,
  settable,
  text,
} from 'dynamic_forms';
import { Address } from '../elements/Address.ts';
import { CapturedElement } from '../elements/CapturedElement.ts';
import { CodeValue } from '../elements/CodeValue.ts';
import { CompletedElement } from '../elements/CompletedElement.ts';
import { Image } from '../elements/Image.ts';

const entry = settable(optional(text));
/**
 * Goes to the back-end as a day without a time, such as 1995-03-17. The date of birth in `PanCard`
 * is a plain `dateTime` instead.
 */
const day = settable(optional(dateTimeAs('yyyy-MM-dd')));
/**
 * Not marked optional, yet it reads as undefined on a card for which the form sends none.
 */
const gender = settable(oneOf('Gender', ['male', 'female']));

export class IdCardAdditionalDetails extends element('idCardAdditionalDetails', {
  emailAddress: entry,
  mothersMaidenSurname: entry,
}) {}

/** The customer's identity card, and what stands on it. */
export class IdCard extends element(
  'idCard',
  {
    additionalDetails: optionalChild(IdCardAdditionalDetails),
    correspondenceAddress: child(Address),
    dateOfBirth: day,
    dateOfExpiry: day,
    dateOfIssue: day,
    documentType: entry,
    gender,
    idNumber: entry,
    isCorrespodenceAddressSame: settable(boolean),
    name: entry,
    nameSuffix: entry,
    placeOfBirth: optionalChild(CodeValue),
    residentialAddress: child(Address),
  },
  CapturedElement,
) {}

/** The tax card of another market. Nothing asks for it. */
export class PanCard extends element(
  'panCard',
  {
    dateOfBirth: settable(optional(dateTime)),
    fathersName: entry,
    fullName: entry,
    gender,
    idNumber: entry,
    image: child(Image),
    isReviewed: settable(boolean),
  },
  CompletedElement,
) {}
