import { Decimal } from 'decimal.js';
import { Hono } from 'hono';
import { PosAppointmentApi, SalesNetworkApi } from 'selfcareapi';
import type { PosV1 } from 'selfcareapi/salesPoints';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { serveApi } from '../serveApi.ts';
import shops from './shops.json' with { type: 'json' };

type Place = { readonly latitude: number; readonly longitude: number };

const kilometresPerDegree = 111;

/** Near enough within one country. */
const distance = (a: Place, b: Place) =>
  Math.hypot(a.latitude - b.latitude, a.longitude - b.longitude) * kilometresPerDegree;

const toPos = (shop: (typeof shops)[number], from: Place = shop): PosV1 => ({
  ...shop,
  latitude: new Decimal(shop.latitude),
  longitude: new Decimal(shop.longitude),
  distance: new Decimal(distance(shop, from)).toDecimalPlaces(1),
});

const appointments = serveApi(PosAppointmentApi, {
  v1VnPosAppointmentPosByAddressGet: ({ province, district, ward }) => ({
    pos: shops
      .filter((it) => !province || it.province === province)
      .filter((it) => !district || it.district === district)
      .filter((it) => !ward || it.ward === ward)
      .map((it) => toPos(it)),
  }),
  v1VnPosAppointmentPosByGpsGet({ latitude, longitude }) {
    const here = { latitude: latitude.toNumber(), longitude: longitude.toNumber() };
    const nearestFirst = shops.toSorted((a, b) => distance(a, here) - distance(b, here));
    return { pos: nearestFirst.map((it) => toPos(it, here)) };
  },
});

export const shopRoutes = new Hono<SandboxEnv>().route('/', appointments).route(
  '/',
  serveApi(SalesNetworkApi, {
    v2SalesNetworkValidateAgentCodeSalesAgentCodeGet: ({ salesAgentCode }) => ({
      userValid: /^(sa\d{4}|TARVEL0[12])$/.test(String(salesAgentCode)),
    }),
  }),
);
