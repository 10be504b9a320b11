import type { DateTime } from 'sarvo_shared_core';
import type { IdCardFormModel } from 'tiro_domain';
import type { DocumentOcrResponse } from './CardReading.ts';

const dateOf = (value: DateTime | undefined) => value?.toPlainDate();

/** What the customer gets to see of a reading. Where they live stands on no card. */
export function cardOf(reading: DocumentOcrResponse): IdCardFormModel {
  const { imageId, idNumber, fullName, gender, dateOfBirth, issDate, expDate } = reading;
  const { region, district, town, houseNumber } = reading;
  return {
    uploadedImageId: imageId,
    idNumber: idNumber?.trim(),
    fullName: fullName?.trim(),
    gender,
    dateOfBirth: dateOf(dateOfBirth),
    issueDate: dateOf(issDate),
    expiryDate: dateOf(expDate),
    firstAddress: { region, district, ward: town, houseNumber: houseNumber?.trim() },
    secondAddress: {},
    isAddressSame: false,
  };
}
