/*
 * Renders the channel toggles full screen with fixed values; the callback does nothing, so the
 * values stay as given. Promotions leaves out call, which shows how a section looks with a channel
 * missing.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { SarvoScaffold } from 'sarvo_ui_components';
import { CommunicationChannelToggle } from './CommunicationChannelToggle.tsx';

const meta = { title: 'Screens/Communication channels', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

export const Channels: StoryObj = {
  render: () => (
    <SarvoScaffold
      body={
        <CommunicationChannelToggle
          customerService={{ call: true, sms: false, email: false }}
          promotions={{ sms: false, email: true }}
          onToggled={() => {}}
        />
      }
    />
  ),
};
