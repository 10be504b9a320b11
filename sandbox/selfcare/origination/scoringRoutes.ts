/*
 * Serves what the app needs to ask for device data and hand it over: the list of fields to
 * collect, the consent text, a record of who has agreed, and the upload itself. A consent is kept
 * in the world's state by account and device, and the question is shown until a matching one is
 * there. Uploads are unpacked and checked for their shape, then acknowledged; their content is not
 * kept, so no score depends on it.
 */
import { gunzipSync } from 'node:zlib';
import { Hono } from 'hono';
import { DatascoreControllerApi, KubCredolabApi } from 'selfcareapi';
import { malformed } from '../../replies.ts';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { anything, listOf, number, objectOf, text } from '../../shapes.ts';
import type { Caller } from '../Caller.ts';
import { serveApi } from '../serveApi.ts';

/**
 * All fields carry the same code, so one consent covers the whole list.
 */
const consentCode = 'DEVICE_DATA';

/** What the app's collector is to look for. */
const items = [
  { name: 'device', fields: ['model', 'osVersion'].map((name) => ({ name, consentCode })) },
  { name: 'calendar', fields: [{ name: 'eventCount', consentCode }] },
  { name: 'location', fields: [{ name: 'coarse', consentCode }] },
];

/**
 * Tells the customer in words what items lists for the collector. A field added there has to be
 * named here and in the English text too.
 */
const vietnamese = `
<p>Để đánh giá khả năng vay, Tarvel muốn xem một số <b>dữ liệu trên thiết bị của bạn</b>:</p>
<ul class="ul-style">
<li>kiểu thiết bị và phiên bản hệ điều hành;</li>
<li>số sự kiện trong lịch, không xem nội dung;</li>
<li>vị trí gần đúng khi bạn dùng ứng dụng.</li>
</ul>
<p class="ol-bold">Dữ liệu được dùng thế nào?</p>
<p>Tarvel chỉ dùng dữ liệu này để đánh giá hồ sơ vay và phòng chống gian lận, không bán cho bên nào khác. Thiết bị sẽ hỏi lại bạn trước khi cho xem lịch và vị trí; bạn có thể từ chối.</p>
<p>Trên trình duyệt, Tarvel chỉ ghi nhận rằng bạn đã đồng ý.</p>
<p class="red-text">Chưa có dữ liệu nào được thu thập trước khi bạn đồng ý.</p>`;

const english = `
<p>To see how much you can borrow, Tarvel would like to read some <b>data on your device</b>:</p>
<ul class="ul-style">
<li>the kind of device, and the version of its system;</li>
<li>the number of events in your calendar, not what they say;</li>
<li>roughly where you are while you use the app.</li>
</ul>
<p class="ol-bold">What is the data used for?</p>
<p>Tarvel uses it only to assess applications for loans and to prevent fraud, and sells it to nobody. Your device will ask you again before it shows your calendar and location; you can refuse.</p>
<p>In a browser, Tarvel only notes that you have agreed.</p>
<p class="red-text">No data is collected before you agree.</p>`;

/** Of all other customers, the lender has the consent already. */
const isShown = ({ world, account }: Caller, by = '') => ({
  isShow: account?.asksForConsent === true && !world.selfcare.consents.has(`${account.id} ${by}`),
});

/**
 * The key has to be built just as isShown builds it. Consent given on device a1 does not hide the
 * question on b2, nor in the older calls that name no device.
 */
function agree({ world, account }: Caller, by = '') {
  world.selfcare.consents.add(`${account?.id} ${by}`);
  return { message: 'OK' };
}

const consents = serveApi(DatascoreControllerApi, {
  getTemplateV2: ({ eventCode, platform }) => ({
    id: `${eventCode}-${platform}`,
    eventCode: String(eventCode),
    platform,
    items,
  }),
  getTemplateWithCode: ({ code }) => ({ id: String(code), eventCode: String(code), items }),
  // Any language that does not start with "en" gets the Vietnamese text, and locale tells the app
  // which one it received.
  getConsentByCode: ({ code }, { language }) => ({
    code: String(code),
    oneTimeConsent: true,
    ...(language.startsWith('en')
      ? { locale: 'en', content: english }
      : { locale: 'vi', content: vietnamese }),
  }),
  getConsentValidity: (_args, caller) => isShown(caller),
  getConsentValidityV2: ({ body: { deviceId } }, caller) => isShown(caller, deviceId),
  postConsentValidity: (_args, caller) => agree(caller),
  postConsentValidityV2: ({ body: { deviceId } }, caller) => agree(caller, deviceId),
});

/**
 * Checks the envelope only: sourceValue and the entries of identifications may be anything, so
 * code that starts to use them has to check them first.
 */
const isRecord = objectOf({
  version: number,
  requestId: text,
  entityName: text,
  eventName: text,
  templateId: text,
  timestamp: number,
  batchId: text,
  sourceName: text,
  sourceValue: anything,
  platform: text,
  identifications: listOf(anything),
});

/**
 * The result is unknown on purpose: this proves that the bytes were packed JSON, not what the JSON
 * holds, so isRecord has to follow.
 */
const readUpload = (bytes: ArrayBuffer): unknown => {
  // Both steps can throw, gunzipSync on bytes that are not gzip and JSON.parse on other text.
  // Either way the sender gets the same malformed answer instead of a server error.
  try {
    return JSON.parse(gunzipSync(bytes).toString());
  } catch {
    throw malformed('a packed JSON text is expected');
  }
};

/**
 * Handled by Hono directly, since the body is raw packed bytes. Both paths lead to the same
 * handler.
 */
const collected = new Hono<SandboxEnv>().on(
  'POST',
  ['/v2/datascore/collector/upload-data', '/uploadData'],
  async (c) => {
    const record = readUpload(await c.req.arrayBuffer());
    if (!isRecord(record)) throw malformed('the record has other fields');
    // The app gets its own requestId back as plain text, not as JSON.
    return c.text(record.requestId);
  },
);

export const scoringRoutes = new Hono<SandboxEnv>()
  .route('/', consents)
  .route('/', collected)
  .route(
    '/',
    serveApi(KubCredolabApi, {
      // The application is not looked up: any id is accepted and returned as the reference number.
      uploadRequest: ({ applicationId }) => ({
        referenceNumber: applicationId,
        status: 'OK',
        statusCode: 200,
        statusMessage: 'OK',
      }),
    }),
  );
