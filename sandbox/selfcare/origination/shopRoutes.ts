/*
 * Answers shop searches, appointments at shops and checks of sales agent codes from a bundled list
 * of shops. Searches turn each hit into the reply shape with toPos. An appointment for an
 * application passes three gates in turn: the customer's own loan flow, the shop code, then book,
 * which records the visit in the caller's world so that later requests see the slot as taken. The
 * appointment without an application is checked but not stored.
 */
import { Decimal } from 'decimal.js';
import { Hono } from 'hono';
import { type DateTime, toIsoText, toLocal } from 'sarvo_shared_core/DateTime';
import { PosAppointmentApi, SalesNetworkApi } from 'selfcareapi';
import type { PosV1 } from 'selfcareapi/salesPoints';
import { malformed, refusal } from '../../replies.ts';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { findFlow } from '../../workflow/flows.ts';
import { applicationCodeOf } from '../../workflow/loanUnified/visit.ts';
import { type Caller, customer } from '../Caller.ts';
import { serveApi } from '../serveApi.ts';
import shops from './shops.json' with { type: 'json' };

type Shop = (typeof shops)[number];
type Place = Pick<Shop, 'latitude' | 'longitude'>;

/**
 * Length of one degree of latitude. Using it for longitude too overstates distances from east to
 * west, the more so the further from the equator.
 */
const metresPerDegree = 111_000;

/** Near enough within one country. */
const distance = (a: Place, b: Place) =>
  Math.hypot(a.latitude - b.latitude, a.longitude - b.longitude) * metresPerDegree;

/**
 * Taking desk out keeps the opening hours out of replies. The distance appears when a starting
 * point is given, in whole metres: a shop 0.01 degrees north of it gets 1110.
 */
const toPos = ({ desk: _, ...shop }: Shop, from?: Place): PosV1 => ({
  ...shop,
  latitude: new Decimal(shop.latitude),
  longitude: new Decimal(shop.longitude),
  ...(from && { distance: new Decimal(Math.round(distance(shop, from))) }),
});

function findShop(code: string | undefined): Shop {
  const shop = shops.find(({ shopCode }) => shopCode === code);
  if (!shop) throw refusal(404, { message: `there is no shop ${code}` });
  return shop;
}

/** A shop sees one customer at a time, while it is open. */
function book({ shopCode, desk }: Shop, dateTime: DateTime, { world, account }: Caller): void {
  const { visits } = world.selfcare;
  const { hour } = toLocal(dateTime);
  // The closing hour itself is too late: with opens 9 and closes 17, 16:59 passes and 17:00 is
  // refused. The hour is the local one.
  if (hour < desk.opens || hour >= desk.closes) throw refusal(409, { message: `${shopCode} is closed then` });
  const visit = `${shopCode} ${toIsoText(dateTime)}`;
  // A free slot counts as expecting the caller, so one comparison covers both cases, and a
  // customer may repeat their own booking. Slots clash when shop and time are exactly equal.
  const expected = visits.get(visit) ?? account?.id;
  if (expected !== account?.id) throw refusal(409, { message: `${shopCode} expects somebody else then` });
  visits.set(visit, String(account?.id));
}

const appointments = serveApi(PosAppointmentApi, {
  // A filter that is missing or empty lets every shop through, so no filters at all give the whole
  // list.
  v1VnPosAppointmentPosByAddressGet: ({ province, district, ward }) => ({
    pos: shops
      .filter((it) => !province || it.province === province)
      .filter((it) => !district || it.district === district)
      .filter((it) => !ward || it.ward === ward)
      .map((it) => toPos(it)),
  }),
  v1VnPosAppointmentPosByGpsGet({ latitude, longitude }) {
    const here = { latitude: latitude.toNumber(), longitude: longitude.toNumber() };
    // Nothing is sorted or cut off by distance; shops keep the order of the list.
    return { pos: shops.map((it) => toPos(it, here)) };
  },
  v1VnPosAppointmentAppointmentExternalApplicationCodePost({ externalApplicationCode, body }, caller) {
    const flow = findFlow(caller.world, customer(caller), 'loan-unified');
    if (!flow || applicationCodeOf(flow) !== externalApplicationCode)
      throw refusal(404, { message: `there is no application ${externalApplicationCode}` });
    const shop = findShop(body.posCode);
    // Without a time the request still proves that application and shop exist, but takes no slot.
    if (body.dateTime) book(shop, body.dateTime, caller);
  },
  v1VnPosAppointmentAppointmentPost({ body: { posCode, customerFullName, productType } }) {
    findShop(posCode);
    if (!customerFullName || productType !== 'tW') throw malformed('whom to call about which product?');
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
