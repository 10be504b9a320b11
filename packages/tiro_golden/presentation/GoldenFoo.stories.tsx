/*
 * Shows the sample's view and form in their typical states without a back-end: filled, empty, with
 * a wrong number, and while saving. One record feeds them, and each story varies a single thing.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Decimal } from 'decimal.js';
import { parseDateTime } from 'sarvo_shared_core';
import { vietnam } from 'tiro_config';
import { goldenFoo } from '../domain/GoldenFoo.ts';
import { GoldenFooForm } from './GoldenFooForm.tsx';
import { GoldenFooView } from './GoldenFooView.tsx';

const meta = { title: 'Screens/Sample', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

/**
 * Stands for each callback of the form. Changes go nowhere, so the `foo` passed to the form stays
 * as the story gave it.
 */
const act = () => {};
const phoneNumbers = vietnam.shared.phoneNumberConfig;
const foo = goldenFoo({
  phoneNumber: '0912345678',
  amount: new Decimal(2_500_000),
  dateTime: parseDateTime('2026-12-12T09:00:00'),
});

export const Shown: StoryObj = { render: () => <GoldenFooView foo={foo} phoneNumbers={phoneNumbers} /> };
export const Nothing: StoryObj = {
  render: () => <GoldenFooView foo={goldenFoo({})} phoneNumbers={phoneNumbers} />,
};

interface FormProps {
  readonly phoneNumber?: string;
  readonly isSaving?: boolean;
}

/**
 * Left out, the number is the sample record's valid one, so a story names just what differs.
 */
function Form({ phoneNumber = foo.phoneNumber, isSaving = false }: FormProps) {
  return (
    <GoldenFooForm
      foo={{ ...foo, phoneNumber }}
      phoneNumbers={phoneNumbers}
      isSaving={isSaving}
      onChanged={act}
      onPhoneInfo={act}
      onSave={act}
    />
  );
}

export const Filled: StoryObj = { render: () => <Form /> };
/**
 * Four digits, where `isPhoneNumber` wants ten beginning with 0.
 */
export const Wrong: StoryObj = { render: () => <Form phoneNumber="0912" /> };
export const Saving: StoryObj = { render: () => <Form isSaving /> };
