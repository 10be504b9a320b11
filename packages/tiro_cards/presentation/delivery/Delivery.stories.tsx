/*
 * Shows DeliveryView in four states of a delivery, with callbacks that do nothing. The data goes
 * through toDelivery as a raw reply would, so the stories exercise that mapping as well as the
 * view.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { SarvoScaffold } from 'sarvo_ui_components';
import { toDelivery } from '../../infrastructure/toDelivery.ts';
import { DeliveryView } from './DeliveryView.tsx';

const meta = { title: 'Screens/Card delivery', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const act = () => {};

/**
 * The first code is the current status, and each code also becomes one entry of the details.
 * Without codes the status is undefined and the details are empty. Only code '91' brings a note,
 * so delivery('170', '91', '70') has three entries and one note.
 */
const delivery = (...codes: readonly string[]): StoryObj => ({
  render: () => (
    <SarvoScaffold
      body={
        <DeliveryView
          delivery={toDelivery({
            currentDeliveryStatusCode: codes[0],
            shippingTime: '2026-12-28 09:30:00',
            trackingNumber: 'VN-588-204-917',
            courier: 'Chim Én Express',
            deliveryAddress: '12 Lê Lợi, Phường Bến Nghé, Quận 1, TP. Hồ Chí Minh',
            deliveryDetails: codes.map((statusCode) => ({
              statusCode,
              location: 'Quận 1',
              note: statusCode === '91' ? 'Sẽ giao lại vào ngày mai' : '',
              createdTime: '2026-12-30 14:05:00',
            })),
          })}
          onCards={act}
          onActivate={act}
          chatText="Chat với chúng tôi"
          onChat={act}
          onStep={act}
          onCopy={act}
        />
      }
    />
  ),
});

export const NotShipped = delivery();
export const Delivered = delivery('100', '70');
export const Returned = delivery('170', '91', '70');
export const NotReturned = delivery('161', '91', '70');
