/*
 * Shows PosList in Storybook from a fixed state instead of a cubit. Each story is built by show
 * and differs from the first in one field, either of the wording or of the state.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import type { PosSelectionState } from '../../application/pos/PosSelectionCubit.ts';
import { PosList } from './PosList.tsx';

const meta = { title: 'Screens/Points of sale', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

/**
 * Stands for all the handlers: the state is fixed, so a tap has nothing to change.
 */
const act = () => {};
/**
 * The distances grow with the index, to 447, 1788 and 3129, which agrees with the 'nearest' order
 * in the state below.
 */
const posList = ['Bến Thành', 'Bình Thạnh', 'Ba Đình'].map((name, index) => ({
  shopCode: name,
  shopName: `Điểm giới thiệu ${name}`,
  shopAddress: `${12 + index} đường Số ${index + 1}`,
  position: undefined,
  distance: 447 * (index * 3 + 1),
}));
/**
 * The second shop is the selected one, so it can be compared with its unselected neighbours.
 */
const found: PosSelectionState = {
  posList,
  sortType: 'nearest',
  selectedPos: posList[1],
  address: undefined,
  isLocated: true,
  isInitializing: false,
  isLoadingPoses: false,
  isError: false,
};
const loan = { appointmentType: 'basic', isUnifiedText: true, isExistingUser: false } as const;

const show = (
  state: PosSelectionState,
  wording: Parameters<typeof PosList>[0]['wording'] = loan,
): StoryObj => ({
  render: () => (
    <PosList state={state} wording={wording} footer={null} onSelect={act} onSort={act} onFilter={act} />
  ),
});

export const ForALoan = show(found);
export const ForACard = show(found, { ...loan, isExistingUser: true });
export const ForAMotorbike = show(found, { ...loan, appointmentType: 'twoWheeler' });
export const Unverified = show(found, { ...loan, isUnifiedText: false });
export const Searching = show({ ...found, isLoadingPoses: true });
export const NothingFound = show({ ...found, posList: [] });
