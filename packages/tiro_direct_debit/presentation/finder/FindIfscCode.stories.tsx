/*
 * Shows the branch finder in Storybook at two moments: with only the bank chosen, and with the
 * whole path down to a branch. Both stories cut their state from the same `path`, and the handlers
 * do nothing, so no directory or navigator is needed.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { type DirectoryEntry, directoryLevels } from '../../domain/finder/directory.ts';
import { FindIfscCodeView } from './FindIfscCodeView.tsx';

const meta = { title: 'Screens/Branch of a bank', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const act = () => {};
const branch = {
  ifsc: 'TARB0000009',
  micr: undefined,
  bankName: 'Tarang Bank',
  bankCode: 'TARB',
  syncCode: undefined,
  branchName: 'Bandra',
  branchCode: '9',
  stateName: 'Maharashtra',
  districtName: 'Mumbai',
  emandate: true,
  standingInstruction: { netBanking: true, debitCard: true, eSign: true },
};
/**
 * In the order of `directoryLevels`, as the view looks names up by position. Only the last entry
 * carries a `branch`, which is what makes the view show a code.
 */
const path: readonly DirectoryEntry[] = [
  { code: 'TARB', name: 'Tarang Bank' },
  { code: 'MH', name: 'Maharashtra' },
  { code: 'MUM', name: 'Mumbai' },
  { code: branch.ifsc, name: 'Bandra', branch },
];

const Screen = ({ chosen }: { readonly chosen: readonly DirectoryEntry[] }) => (
  <FindIfscCodeView
    heading="Vui lòng cung cấp thông tin IFSC"
    levels={directoryLevels}
    chosen={chosen}
    onChoose={act}
    onConfirm={act}
  />
);

/**
 * One entry, so the fields below the bank are empty and confirming isn't possible.
 */
export const Begun: StoryObj = { render: () => <Screen chosen={path.slice(0, 1)} /> };
export const Found: StoryObj = { render: () => <Screen chosen={path} /> };
