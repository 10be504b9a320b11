/*
 * Asks for occupation, employer and income. The fields in entries are made once, while the lists
 * beside them are built from the flow for each element. The check collects its complaints, so
 * income and company can be refused together.
 */
import { day, integer, text } from '../../Field.ts';
import type { Complaint } from '../../Journey.ts';
import { codeList } from '../localized.ts';
import { choice, section } from './section.ts';

const { selected, items } = choice('occupationSelectionItem', 'OccupationType', {
  employed: ['Nhân viên văn phòng', 'Employed', 'bag'],
  selfEmployed: ['Tự kinh doanh', 'Self-employed', 'hammer'],
  student: ['Sinh viên', 'Student', 'cap'],
  salariedGovt: ['Cơ quan nhà nước', 'Government', 'book'],
  retired: ['Nghỉ hưu', 'Retired', 'sofa'],
  unemployed: ['Thất nghiệp', 'Unemployed', 'person'],
  noIncome: ['Không có thu nhập', 'No income', 'dots'],
});
/**
 * Exported because occupationDetails reads the answer given here.
 */
export const selectedOccupation = selected;
const monthlyIncome = integer();
const companyName = text();
const entries = {
  companyName,
  industryCodeSelected: text(),
  jobStartingFrom: day(),
  monthlyIncome,
  occupationCodeSelected: text(),
  professionCodeSelected: text(),
  selectedOccupation,
  studyStartingFrom: day(),
  universityName: text(),
};

/**
 * The codes follow the position in the list, from O1 for employed to O7 for noIncome, so an
 * occupation inserted in the middle renumbers those after it.
 */
export const incomeInformation = section(
  'incomeInformation',
  (flow) => ({
    ...entries,
    occupations: items(flow).map((item, index) => ({ ...item, code: `O${index + 1}` })),
    professions: codeList({
      SALES: ['Nhân viên bán hàng', 'Salesperson'],
      ACCOUNTANT: ['Kế toán', 'Accountant'],
      DRIVER: ['Tài xế', 'Driver'],
    }),
  }),
  ({ get }) => {
    const complaints: Complaint[] = [];
    // An empty income counts as 0 and is refused, for the unemployed too; 1,000,000 passes. While
    // no occupation is chosen, an income is needed as well.
    if (get(selectedOccupation) !== 'noIncome' && (get(monthlyIncome) ?? 0) < 1_000_000)
      complaints.push([
        monthlyIncome,
        'Vui lòng nhập thu nhập cả tháng',
        'Please enter the income of a month',
      ]);
    if (get(companyName) === 'Tarvel')
      complaints.push([
        companyName,
        'Nhân viên Tarvel không vay tại đây',
        'Employees of Tarvel apply elsewhere',
      ]);
    return complaints;
  },
);
