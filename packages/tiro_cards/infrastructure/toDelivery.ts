/*
 * Maps the tracking of a card's delivery to the app's own form. The current status and that of
 * each step are looked up by code in the same `deliveryStatuses`. Without details there are no
 * steps; otherwise they keep the order they came in.
 */
import { readDateTime } from 'sarvo_shared_core';
import type { DeliveryTrackingInfoDto } from 'selfcareapi/cardContracts';
import { type CardDelivery, deliveryStatuses } from '../domain/CardDelivery.ts';

export const toDelivery = (dto: DeliveryTrackingInfoDto): CardDelivery => ({
  status: deliveryStatuses.get(dto.currentDeliveryStatusCode),
  shippedAt: readDateTime(dto.shippingTime),
  trackingNumber: dto.trackingNumber ?? '',
  courier: dto.courier ?? '',
  address: dto.deliveryAddress ?? '',
  steps: (dto.deliveryDetails ?? []).map(({ statusCode, createdTime, location = '', note = '' }) => ({
    status: deliveryStatuses.get(statusCode),
    at: readDateTime(createdTime),
    location,
    note,
  })),
});
