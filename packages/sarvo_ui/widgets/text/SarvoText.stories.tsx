/*
 * Storybook pages for the type scale: each style by name, texts held to few lines, and spans
 * within a sentence. The first two share one sample whose letters reach far above and below the
 * line, which shows whether accents are cut off.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { SarvoText } from './SarvoText.tsx';
import { SarvoTextSpan } from './SarvoTextSpan.tsx';

const meta = { title: 'Kit/Text' } satisfies Meta;
export default meta;

/**
 * Holds capitals with two stacked accents, the sign ₫ and Devanagari script.
 */
const sample = 'Khoản vay của ẾỆỔỮ Nguyễn: 12.500.000 ₫ · ऋण की किस्त';

/**
 * Goes through the entries of SarvoText, so a style added there shows up here by itself.
 */
export const Scale: StoryObj = {
  // A named function with a capital, as it calls a hook and so has to count as a component.
  render: function Scale() {
    const { textPrimary } = useColorTheme();
    return (
      <>
        {Object.entries(SarvoText).map(([name, Text]) => (
          <Text key={name} color={textPrimary}>
            {name}: {sample}
          </Text>
        ))}
      </>
    );
  },
};

/**
 * The third text has no `maxLines`: "ellipsis" alone already holds it to one line. The last one
 * repeats the sample to run past two lines.
 */
export const FewLines: StoryObj = {
  render: () => (
    <>
      <SarvoText.header4 maxLines={1}>{sample}</SarvoText.header4>
      <SarvoText.subtitle1 maxLines={1}>{sample}</SarvoText.subtitle1>
      <SarvoText.body2 overflow="ellipsis">{sample}</SarvoText.body2>
      <SarvoText.caption1 maxLines={1}>{sample}</SarvoText.caption1>
      <SarvoText.caption1 maxLines={2}>{`Ổ Ễ: ${sample.repeat(3)}`}</SarvoText.caption1>
    </>
  ),
};

/**
 * Spans with their own weight, strike-through, colour and tap inside one running sentence.
 */
export const Spans: StoryObj = {
  render: function Spans() {
    const { textInfo } = useColorTheme();
    return (
      <SarvoText.body2>
        Bạn trả <SarvoTextSpan.subtitle2>1.200.000 ₫</SarvoTextSpan.subtitle2> thay vì{' '}
        <SarvoTextSpan.subtitle1LineThrough>1.500.000 ₫</SarvoTextSpan.subtitle1LineThrough>. Xem{' '}
        <SarvoTextSpan.body2 color={textInfo} decoration="underline" onPress={() => alert('Điều khoản')}>
          Điều khoản
        </SarvoTextSpan.body2>
        .
      </SarvoText.body2>
    );
  },
};
