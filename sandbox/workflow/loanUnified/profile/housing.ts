/*
 * Asks how the customer lives, with picture answers from choice(). Completing the part is all that
 * section() demands here.
 */
import { choice, section } from './section.ts';

const { selected, items } = choice('housingTypeSelectionItem', 'HousingType', {
  owned: ['Nhà của tôi', 'Owned', 'house'],
  rented: ['Nhà thuê', 'Rented', 'key'],
  parental: ['Nhà của bố mẹ', 'With my parents', 'couple'],
  dormitory: ['Ký túc xá', 'Dormitory', 'book'],
  other: ['Khác', 'Other', 'dots'],
});

export const housing = section('housing', (flow) => ({
  housingTypes: items(flow),
  selectedHousingType: selected,
}));
