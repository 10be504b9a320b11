import type { DateTime } from 'sarvo_shared_core';
import type { IdCardFormModel } from 'tiro_domain';
import type { DocumentOcrResponse } from './CardReading.ts';

const dateOf = (value: DateTime | undefined) => value?.toPlainDate();

/** What the customer gets to see of a reading. Where they live stands on no card with two sides. */
export function cardOf(reading: DocumentOcrResponse, sides: number): IdCardFormModel {
  const { imageId, idNumber, fullName, gender, dateOfBirth, issDate, expDate } = reading;
  const { region, district, town, houseNumber } = reading;
  const firstAddress = { region, district, ward: town, houseNumber: houseNumber?.trim() };
  return {
    uploadedImageId: imageId,
    idNumber: idNumber?.trim(),
    fullName: fullName?.trim(),
    gender,
    dateOfBirth: dateOf(dateOfBirth),
    issueDate: dateOf(issDate),
    expiryDate: dateOf(expDate),
    firstAddress,
    secondAddress: sides === 1 ? firstAddress : {},
    isAddressSame: false,
  };
}
