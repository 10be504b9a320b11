/*
 * Shows the amount inputs, sliders and toggles with fixed sample values in Storybook. Stories
 * whose value should follow the user hold it in useState and feed it back through props. Their
 * render is a named function, so that the hooks run inside a component.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { View } from 'react-native';
import { NEVER } from 'rxjs';
import { SarvoText } from '../../widgets/text/SarvoText.tsx';
import { InputCurrency } from '../currency/InputCurrency.tsx';
import { InputTextCurrency } from '../currency/InputTextCurrency.tsx';
import { DynamicSlider } from '../sliders/DynamicSlider.tsx';
import { SlideToggle } from '../sliders/SlideToggle.tsx';
import { InputCalculator } from './InputCalculator.tsx';

const meta = { title: 'Kit/Inputs/Amounts' } satisfies Meta;
export default meta;

/**
 * NEVER fills the required valueStream without ever emitting, so after the initial value only
 * typing changes a field. 1234567 has seven digits, within the limit of nine.
 */
export const Currencies: StoryObj = {
  render: () => (
    <>
      {['vnd', 'idr', 'php', 'inr', 'USD'].map((currency) => (
        <InputCurrency
          key={currency}
          testID={currency}
          currency={currency}
          initialValue={1234567}
          valueStream={NEVER}
          maxDigits={9}
          onChanged={() => {}}
        />
      ))}
    </>
  ),
};

/**
 * The first field reads initValue only at the start, so setDigits changes just the help text,
 * which shows the digits as reported. In the second, a typed 3000000 is reported as it stands and
 * becomes 2000000 when the field is left.
 */
export const Fields: StoryObj = {
  render: function Fields() {
    const [digits, setDigits] = useState('15000000');
    return (
      <>
        <InputTextCurrency
          label="Thu nhập sau thuế"
          inputKey="income"
          currency="vnd"
          initValue={digits}
          onChanged={setDigits}
          helpText={digits}
        />
        <InputTextCurrency label="Penghasilan" currency="idr" onChanged={() => {}} maxValue={2_000_000} />
        <InputTextCurrency label="मासिक आय" currency="inr" initValue="1234567" onChanged={() => {}} />
      </>
    );
  },
};

/**
 * The stops run from 10 to 50 million, 5 million apart. The line beneath shows what onChanged has
 * told, so it lags behind the knob during a drag and catches up when finish runs.
 */
export const Calculator: StoryObj<{ editable: boolean }> = {
  args: { editable: false },
  render: function Calculator({ editable }) {
    const [amount, setAmount] = useState(20_000_000);
    return (
      <>
        <InputCalculator
          title="Chọn số tiền vay"
          min={10_000_000}
          max={50_000_000}
          step={5_000_000}
          value={amount}
          currency="vnd"
          editable={editable}
          onChanged={setAmount}
          onEditingChanged={() => {}}
        />
        <SarvoText.body2 testID="reported">{amount}</SarvoText.body2>
      </>
    );
  },
};
/**
 * The later args replace the spread ones, so render is shared and only editable differs.
 */
export const TypedCalculator: StoryObj<{ editable: boolean }> = { ...Calculator, args: { editable: true } };

export const Slider: StoryObj = {
  render: function Slider() {
    const [amount, setAmount] = useState(150_000);
    return <DynamicSlider value={amount} min={1000} max={900_000} onChanged={setAmount} />;
  },
};

export const Toggles: StoryObj = {
  render: () => (
    <View style={{ gap: 32 }}>
      <SlideToggle value label="Thông báo" />
      <SlideToggle value={false} label="Email" />
    </View>
  ),
};
