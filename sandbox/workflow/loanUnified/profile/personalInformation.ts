/*
 * Asks for marital status, a second phone number, the mother's name and an email address in one
 * part. The check can return two complaints at once, for the phone and for the name.
 */
import { text } from '../../Field.ts';
import type { Complaint } from '../../Journey.ts';
import { maritalStates } from './maritalStatus.ts';
import { choice, section } from './section.ts';

/**
 * A field separate from the one in maritalStatus, so an answer there does not fill this one.
 */
const { selected, items } = choice('maritalStatusSelectionItem', 'MaritalStatusType', maritalStates);
const secondaryPhone = text();
const mothersFullName = text();
const emailAddress = text();

/** India's in place of the marital status. */
export const personalInformation = section(
  'personalInformation',
  (flow) => ({
    // The element's name for two lists in one form.
    maritalStates: items(flow).map((item) => ({ ...item, id: `${item.id}_2` })),
    selectedMaritalStatus: selected,
    secondaryPhone,
    mothersFullName,
    emailAddress,
  }),
  ({ get }) => {
    const complaints: Complaint[] = [];
    if (get(secondaryPhone) === '9999999999')
      complaints.push([secondaryPhone, 'Không liên lạc được số này', 'Nobody can be reached at this number']);
    // Refuses a single character; an empty name passes.
    if (get(mothersFullName)?.length === 1)
      complaints.push([mothersFullName, 'Vui lòng nhập họ tên đầy đủ', 'Please enter the full name']);
    return complaints;
  },
);
