/*
 * Shows the limit screens in Storybook with made-up limits and handlers that do nothing. One
 * helper builds the limits, another fills the form, and each story picks the state it wants to
 * show.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Temporal } from 'temporal-polyfill';
import type { SettableLimit, SpendingLimit, SpendingLimits } from '../../domain/SpendingLimit.ts';
import { CardLimitsView } from './CardLimitsView.tsx';
import { LimitSetScreen } from './LimitSetScreen.tsx';
import { SetLimitView } from './SetLimitView.tsx';

const meta = { title: 'Screens/Card limits', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const act = () => {};
/**
 * A fixed day, so the stories look the same whenever they are opened. The end is then 22 July
 * 2026.
 */
const startsOn = Temporal.PlainDate.from('2026-07-15');
const endsOn = startsOn.add({ days: 7 });

/**
 * The highest value is three times the present one: 5 uses can be raised to 15. The comma in
 * `<T,>` keeps a .tsx file from reading it as a tag.
 */
const limitOf = <T,>(type: T, value: number): SpendingLimit<T> => ({
  type,
  value,
  usual: value,
  highest: 3 * value,
  isTemporary: false,
  endsOn: undefined,
});
/**
 * Covers a temporary limit with an end beside lasting ones. Two of the usages are left out, so the
 * second tab shows a single card.
 */
const limits: SpendingLimits = {
  POS_PURCHASE: limitOf('POS_PURCHASE', 50_000_000),
  CNP_PURCHASE: { ...limitOf('CNP_PURCHASE', 30_000_000), isTemporary: true, endsOn },
  ATM_DRAW_CR: limitOf('ATM_DRAW_CR', 10_000_000),
  ATM_NUMBER_USAGE: limitOf('ATM_NUMBER_USAGE', 5),
};

export const All: StoryObj = {
  render: () => (
    <CardLimitsView
      limits={{ value: limits, isLoading: false, isError: false, reload: act }}
      onChange={act}
    />
  ),
};

interface ScreenProps {
  readonly limit: SpendingLimit<SettableLimit>;
  readonly value?: number;
}

/**
 * Without a value the end is missing too, which gives the form before anything is entered.
 */
const Screen = ({ limit, value }: ScreenProps) => (
  <SetLimitView
    limit={limit}
    total={60_000_000}
    value={value}
    startsOn={startsOn}
    endsOn={value === undefined ? undefined : endsOn}
    isLoading={false}
    onValueChanged={act}
    onEndChanged={act}
    onSave={act}
  />
);

export const Amount: StoryObj = { render: () => <Screen limit={limitOf('ATM_DRAW_CR', 10_000_000)} /> };

/**
 * The highest for 5 uses is 15, so 16 is the first number above it.
 */
export const TooHigh: StoryObj = {
  render: () => <Screen limit={limitOf('ATM_NUMBER_USAGE', 5)} value={16} />,
};

export const IsSet: StoryObj = {
  render: () => <LimitSetScreen limit={{ type: 'POS_PURCHASE', value: 80_000_000, startsOn, endsOn }} />,
};
