/*
 * Asks what the loan is for, with picture answers from choice(). The keys go out as they stand, as
 * in LoanPurposeType.travelExpenses, so renaming one changes what the app receives.
 */
import { choice, section } from './section.ts';

const { selected, items } = choice('loanPurposeSelectionItem', 'LoanPurposeType', {
  transportationVehicles: ['Phương tiện đi lại', 'Vehicle', 'car'],
  householdEquipments: ['Đồ dùng gia đình', 'Household equipment', 'sofa'],
  conpumptionsGoods: ['Đồ tiêu dùng cá nhân', 'Consumer goods', 'bag'],
  educationExpenses: ['Giáo dục', 'Education', 'cap'],
  medicalTreatment: ['Khám chữa bệnh', 'Medical treatment', 'medicine'],
  travelExpenses: ['Du lịch', 'Travel', 'plane'],
  culturalExpenses: ['Văn hóa', 'Culture', 'music'],
  sportExpenses: ['Thể dục thể thao', 'Sports', 'ball'],
  houseRenovation: ['Sửa chữa nhà ở', 'House renovation', 'hammer'],
  others: ['Mục đích khác', 'Other', 'dots'],
});

/**
 * The answer others is shown like the rest but refused once chosen, which makes the customer pick
 * something more exact.
 */
export const loanPurpose = section(
  'loanPurpose',
  (flow) => ({ purposes: items(flow), selectedPurpose: selected }),
  ({ get }) =>
    get(selected) === 'others'
      ? [[selected, 'Vui lòng chọn mục đích cụ thể hơn', 'Please choose a purpose that says more']]
      : [],
);
