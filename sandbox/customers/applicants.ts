/*
 * Turns a table of names and application steps into customers who each have a loan application
 * under way and no customer number.
 */
import type { Customer } from './Customer.ts';

/** Who they are and where they stand in the loan application. */
const people = [
  ['loan application begun', 'applicationForm', 'Linh', 'Thùy', 'Phan', 'linh.phan11'],
  ['loan application waits for a decision', 'decision', 'Quang', 'Nhật', 'Vũ', 'quang.vu12'],
  ['loan application approved', 'approved', 'Hà', 'Thu', 'Lương', 'ha.luong13'],
  ['loan application refused', 'rejection', 'Khoa', 'Anh', 'Trịnh', 'khoa.trinh14'],
  ['loan application cancelled', 'cancellation', 'Yến', 'Hải', 'Tạ', 'yen.ta15'],
  ['loan application with all that any market asks', 'applicationForm', 'Vy', 'Tường', 'Mạc', 'vy.mac16'],
  ['loan application that lacks an identity card', 'applicationForm', 'Bảo', 'Gia', 'Đinh', 'bao.dinh17'],
] as const;

/**
 * The position gives the numbers: the first row gets phone number 0900000011 and birthday
 * 1995-03-11, the seventh ends in 17. A row put in between shifts those after it, while the digits
 * in usernames are typed by hand. The last word of `situation` also sets `asksEverything` and
 * `lacksCard`, so rewording it can change the application.
 */
export const applicants: readonly Customer[] = people.map(
  ([situation, step, firstName, middleName, lastName, username], index) => ({
    id: `3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e00${11 + index}`,
    situation,
    firstName,
    middleName,
    lastName,
    username,
    phoneNumber: `09000000${11 + index}`,
    password: 'Tiro@2026',
    email: `${username}@example.com`,
    accessLevel: 'public',
    secondIds: { idCard: `0790950000${11 + index}`, dateOfBirth: `1995-03-${11 + index}` },
    application: { step, asksEverything: situation.endsWith('asks'), lacksCard: situation.endsWith('card') },
  }),
);
