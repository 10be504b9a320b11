/*
 * Asks for the employer or university and what goes with it. The occupation is not asked again:
 * economicalStatus is read from the field that incomeInformation fills, and stays unset until that
 * is answered.
 */
import { day, text } from '../../Field.ts';
import { codeList } from '../localized.ts';
import { selectedOccupation } from './incomeInformation.ts';
import { section } from './section.ts';

/**
 * Kept outside entries under its own name because the check reads it. The refused employer is
 * matched exactly, so another spelling passes.
 */
const employerOrUniversityName = text();
const entries = {
  employedFrom: day(),
  employerOrUniversityName,
  industryCodeSelected: text(),
  netWorthCodeSelected: text(),
};

/** What there is to ask depends on the occupation. The app hears of another one when it opens the form anew. */
export const occupationDetails = section(
  'occupationDetails',
  ({ get }) => ({
    ...entries,
    economicalStatus: get(selectedOccupation),
    industries: codeList({
      TRADE: ['Thương mại', 'Trade'],
      EDUCATION: ['Giáo dục', 'Education'],
    }),
    netWorthItems: codeList({
      LOW: ['Dưới 100 triệu', 'Below 100 million'],
      HIGH: ['Từ 100 triệu', '100 million and more'],
    }),
    occupationStartDateLimit: '2000-01-01',
  }),
  ({ get }) =>
    get(employerOrUniversityName) === 'Tarvel'
      ? [
          [
            employerOrUniversityName,
            'Nhân viên Tarvel không vay tại đây',
            'Employees of Tarvel apply elsewhere',
          ],
        ]
      : [],
);
