/*
 * Storybook entries for the date input: one that keeps what is picked, one with a fixed date and
 * an error, and one that is disabled. The second story is the first with typing allowed.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { now } from 'sarvo_shared_core';
import { Temporal } from 'temporal-polyfill';
import { InputDate } from './InputDate.tsx';

const meta = { title: 'Components/Inputs/Dates' } satisfies Meta;
export default meta;

const today = now().toPlainDate();
/**
 * Ends yesterday, so today itself cannot be chosen in these stories.
 */
const century = { firstDate: today.subtract({ years: 100 }), lastDate: today.subtract({ days: 1 }) };

export const Field: StoryObj<{ allowTypedDate: boolean }> = {
  args: { allowTypedDate: false },
  render: function Field({ allowTypedDate }) {
    // Starts without a date, so the first field is empty until one is picked.
    const [birthDate, setBirthDate] = useState<Temporal.PlainDate>();
    return (
      <>
        <InputDate
          {...century}
          testID="birth"
          label="Ngày sinh"
          selectedDate={birthDate}
          onChanged={setBirthDate}
          allowTypedDate={allowTypedDate}
        />
        <InputDate
          {...century}
          label="Ngày cấp"
          selectedDate={Temporal.PlainDate.from('2021-05-05')}
          onChanged={() => {}}
          isError
          helpText="Bắt buộc"
        />
        <InputDate {...century} label="Có giá trị đến" onChanged={() => {}} enabled={false} />
      </>
    );
  },
};
/**
 * The spread takes over `render`; `args` is replaced as a whole.
 */
export const TypedDate: StoryObj<{ allowTypedDate: boolean }> = { ...Field, args: { allowTypedDate: true } };
