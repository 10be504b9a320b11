/*
 * Shows four countdowns at once in Storybook, one of them finished from the start.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { SarvoText } from 'sarvo_ui';
import { CountdownFormatted } from './CountdownFormatted.tsx';

const meta = { title: 'Components/Inputs/Countdown' } satisfies Meta;
export default meta;

export const Durations: StoryObj = {
  // They begin as "00, xong", "45", "01:30" and "02:00:00", one for each form and one for the end.
  render: () => (
    <>
      {[0, 45, 90, 7200].map((seconds) => (
        <CountdownFormatted
          key={seconds}
          duration={seconds * 1000}
          builder={(text, isFinished) => (
            <SarvoText.header5>{isFinished ? `${text}, xong` : text}</SarvoText.header5>
          )}
        />
      ))}
    </>
  ),
};
