/*
 * Builds the courier's tracking answer for a card from its delivery status alone. The status picks
 * a chain of steps, the latest first, and the position in that chain doubles as the number of days
 * ago. Place and description of a step come from a second table under the same status. Times are
 * counted back from the world's clock, so the story moves along with it.
 */
import { instantAt, toLocal } from 'sarvo_shared_core/DateTime';
import type { DeliveryTrackingInfoDto } from 'selfcareapi/cardContracts';
import { now } from '../../World.ts';
import type { Caller } from '../Caller.ts';
import type { DeliveryStatus } from './Card.ts';

/** What came before each status, the latest first. */
const ways: Readonly<Record<DeliveryStatus, readonly DeliveryStatus[]>> = {
  '70': ['70'],
  '91': ['91', '70'],
  '100': ['100', '70'],
  '161': ['161', '91', '70'],
  '170': ['170', '91', '70'],
};

const places: Readonly<Record<DeliveryStatus, readonly [string, string]>> = {
  '70': ['Kho Tân Bình', 'Sẵn sàng giao'],
  '91': ['Quận 1', 'Không liên lạc được người nhận'],
  '100': ['Quận 1', 'Đã giao'],
  '161': ['Kho Tân Bình', 'Chuyển hoàn không thành công'],
  '170': ['Kho Tân Bình', 'Đã chuyển hoàn'],
};

/** "2026-12-31 09:30:00", as the courier writes times. */
const time = ({ world }: Caller, daysAgo: number) =>
  toLocal(instantAt(now(world) - daysAgo * 86_400_000))
    .toString({ smallestUnit: 'second' })
    .replace('T', ' ');

export function delivery(caller: Caller, status: DeliveryStatus): DeliveryTrackingInfoDto {
  // For '161' the steps are '161', '91' and '70', dated 0, 1 and 2 days ago. The shipping time is
  // that of the oldest step, so it lies 3 - 1 = 2 days back. For '70' there is one step, and both
  // times are now.
  const steps = ways[status];
  return {
    trackingNumber: 'VN-588-204-917',
    shippingTime: time(caller, steps.length - 1),
    deliveryAddress: '12 Lê Lợi, Phường Bến Nghé, Quận 1, TP. Hồ Chí Minh',
    courier: 'Chim Én Express',
    currentOperationStatusCode: status,
    currentOperationStatusDescription: places[status][1],
    currentDeliveryStatusCode: status,
    currentDeliveryStatusDescription: places[status][1],
    deliveryDetails: steps.map((statusCode, daysAgo) => ({
      location: places[statusCode][0],
      statusCode,
      statusDescription: places[statusCode][1],
      note: statusCode === '91' ? 'Sẽ giao lại vào ngày mai' : '',
      createdTime: time(caller, daysAgo),
    })),
  };
}
