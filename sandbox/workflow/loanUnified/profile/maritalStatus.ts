/*
 * Asks for the marital status and the number of dependents. An empty number counts as 0, and 20
 * still passes.
 */
import { integer } from '../../Field.ts';
import { choice, section } from './section.ts';

/**
 * Shared with personalInformation, which builds a list of its own from it; a change here shows in
 * both parts.
 */
export const maritalStates = {
  single: ['Độc thân', 'Single', 'person'],
  married: ['Đã kết hôn', 'Married', 'rings'],
  liveInPartner: ['Sống chung', 'Living together', 'couple'],
  divorced: ['Ly dị', 'Divorced', 'apart'],
  widowed: ['Góa', 'Widowed', 'candle'],
} as const;
const { selected, items } = choice('maritalStatusSelectionItem', 'MaritalStatusType', maritalStates);
const numberDependents = integer();

export const maritalStatus = section(
  'maritalStatus',
  (flow) => ({ maritalStates: items(flow), selectedMaritalStatus: selected, numberDependents }),
  ({ get }) =>
    (get(numberDependents) ?? 0) > 20
      ? [[numberDependents, 'Số người phụ thuộc tối đa là 20', 'Not more than 20 people can depend on you']]
      : [],
);
