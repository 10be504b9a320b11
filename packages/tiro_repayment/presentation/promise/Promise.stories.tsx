/*
 * Shows the views of the promise to pay in Storybook without the screens around them, so no
 * navigator or repository has to be set up here. All stories but the introduction share one
 * contract and vary only what they are about.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Decimal } from 'decimal.js';
import { parseDateTime } from 'sarvo_shared_core';
import { FocusNode } from 'sarvo_ui';
import { Temporal } from 'temporal-polyfill';
import type { RepaymentPtpContract } from '../../domain/promise/PromiseToPay.ts';
import { PromiseIntroduction } from './PromiseIntroduction.tsx';
import { PromiseOptionsView } from './PromiseOptionsView.tsx';
import { PromisePlanView } from './PromisePlanView.tsx';

const meta = { title: 'Repayment/Promise to pay' } satisfies Meta;
export default meta;

/**
 * The total is twice the minimum, and a dpd of 17 makes the options view speak of 17 days late.
 */
const contract: RepaymentPtpContract = {
  entityId: '3402210114',
  ptpEligible: true,
  hasActivePTP: false,
  lastPTP: {},
  minimumAmount: new Decimal(731_000),
  totalAmount: new Decimal(1_462_000),
  maximalLength: 4,
  dpd: 17,
  dueDate: parseDateTime('2026-12-13T00:00:00'),
};
/**
 * The views demand their callbacks, but nothing is meant to happen in a story.
 */
const ignore = () => {};

export const Introduction: StoryObj = { render: () => <PromiseIntroduction /> };

export const Overdue: StoryObj = {
  render: () => <PromiseOptionsView contract={contract} onPromise={ignore} onRepay={ignore} />,
};

/**
 * A dpd of -1 gives the early heading with 1 day and no subtitle.
 */
export const DueTomorrow: StoryObj = {
  render: () => (
    <PromiseOptionsView contract={{ ...contract, dpd: -1 }} onPromise={ignore} onRepay={ignore} />
  ),
};

/**
 * The typed 20,000 lies far below the contract's minimum of 731,000, which is the case to be seen
 * here.
 */
export const PlanWithTooSmallAnAmount: StoryObj = {
  render: () => (
    <PromisePlanView
      contract={contract}
      date={Temporal.PlainDateTime.from('2027-01-02T09:30:00')}
      amount={{ option: 'customAmount', value: new Decimal(20_000) }}
      focusNode={new FocusNode()}
      onDays={ignore}
      onOption={ignore}
      onTyped={ignore}
      onSubmit={ignore}
    />
  ),
};
