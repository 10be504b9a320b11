import { parseDate } from 'sarvo_shared_core';
import type { DeliveryTrackingInfoDto } from 'selfcareapi/cardContracts';
import { type CardDelivery, deliveryStatuses } from '../domain/CardDelivery.ts';

const toTime = (text = '') => parseDate(text, 'yyyy-MM-dd HH:mm:ss');

export const toDelivery = (dto: DeliveryTrackingInfoDto): CardDelivery => ({
  status: deliveryStatuses.get(dto.currentDeliveryStatusCode),
  shippedAt: toTime(dto.shippingTime),
  trackingNumber: dto.trackingNumber ?? '',
  courier: dto.courier ?? '',
  address: dto.deliveryAddress ?? '',
  steps: (dto.deliveryDetails ?? []).map(({ statusCode, createdTime, location = '', note = '' }) => ({
    status: deliveryStatuses.get(statusCode),
    at: toTime(createdTime),
    location,
    note,
  })),
});
