/*
 * Plays the back-end for identity checks during an application: it takes pictures of cards and
 * faces, gives them back by id, and answers with places, names, addresses and camera settings.
 * Three generated APIs are served by three routers, joined into one at the end. They share the
 * world's state: what the upload routes store under a random id, the document routes read later,
 * and a made-up picture stands in for an id that is not there. The limits sent to the app are the
 * same ones an uploaded selfie is measured against.
 */
import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { BiometricApi, KubBiometricApi, KubVariableApi } from 'selfcareapi';
import { refusal } from '../../replies.ts';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { type Caller, customer } from '../Caller.ts';
import { serveApi } from '../serveApi.ts';
import { picture } from '../standIns/picture.ts';
import { home, readCard, readPicture } from './identityCards.ts';
import places from './places.json' with { type: 'json' };

const ok = { statusCode: 200, statusMessage: 'OK' };

const capture = { retake: 3, expired: 30, defaultInstruction: true };
/**
 * Sent to the app by getConfig and getVariable and applied again in saveImageV2, so a change here
 * moves both sides together.
 */
const thresholds = { livenessThreshold: 0.5, faceDetectThreshold: 0.5, glassesThreshold: 0.5 };

/** Each place has one of its own. */
const postOffice = ({ code, value }: { readonly code: string; readonly value: string }) => ({
  typeId: 'POST_OFFICE',
  id: Number(`7${code}`),
  value: `Bưu cục ${value}`,
});

/**
 * The same for everybody. It shares region, district and town with the cards that readCard reads,
 * so the two agree in an application.
 */
const address = () => ({
  ...ok,
  data: { ...home, street: 'đường Số 1', house: '12' },
});

function name(_args: unknown, caller: Caller) {
  const { firstName, middleName, lastName } = customer(caller);
  return { ...ok, data: { firstName, middleName, lastName } };
}

const documents = serveApi(KubBiometricApi, {
  biometricCsdV2({ body }) {
    const { addressType, parentCode, filter = '', pageNumber = '1', pageLimit = '20' } = body;
    // Without a parentCode every place of the type is a candidate. The filter matches any part of
    // the name and ignores case, but not accents.
    const found = places
      .filter((it) => it.type === addressType && (!parentCode || it.parentCode === parentCode))
      .filter((it) => it.value.toLowerCase().includes(filter.toLowerCase()));
    // Pages count from 1: page 2 of size 20 is slice(20, 40), and 45 places make 3 pages. The
    // totals are those of the filtered list, not of the page.
    const size = Number(pageLimit);
    const page = Number(pageNumber);
    return {
      data: found
        .slice((page - 1) * size, page * size)
        .map(({ type: _, ...it }) => ({ ...it, extensions: [postOffice(it)] })),
      pageNumber: page,
      recordPerPage: size,
      totalRecords: found.length,
      totalPage: Math.ceil(found.length / size),
    };
  },
  pifAddressRequest: address,
  pifNameRequest: name,
  // The key has to be spelled as readCard writes it, with the id, a space, and then front or back.
  getFileImageIdCard: ({ documentProcessId, pageSide }, { world }) =>
    world.selfcare.cards.pictures.get(`${documentProcessId} ${pageSide}`) ??
    picture(String(documentProcessId)),
  getImageByUuid: ({ imageUuid }, { world }) =>
    world.selfcare.selfies.get(String(imageUuid)) ?? picture(String(imageUuid)),
  updateDocumentProcess: () => ({ ...ok, status: 'OK' }),
  getValidateIdCard: () => ({ valid: true, status: 'OK', message: '' }),
  getValidate: () => ({ isRetake: false }),
  // Only the selfie has thresholds; the primary picture is held to the capture settings alone.
  getConfig: () => ({
    code: 'IMAGE',
    country: 'VN',
    value: { selfie: [{ ...capture, ...thresholds }], primary: [capture] },
    description: '',
  }),
});

const uploads = serveApi(BiometricApi, {
  ocrRequest: readCard,
  retakeIdcardPost: readCard,
  ocrRequestSingle: readPicture,
  pifAddressRequestV2: address,
  pifNameRequestV2: name,
  async saveImageV2({ image, faceDetectScore, passiveLivenessScore, byPassScore }, { world }) {
    // A missing score becomes NaN, which is not above 0, so a picture without scores counts as not
    // measured and passes.
    const isMeasured = Number(faceDetectScore) > 0 || Number(passiveLivenessScore) > 0;
    // The limits differ at the edge: a face score of exactly 0.5 is enough, a liveness score of
    // 0.5 is not. Scores of 0.8 and 0.4 are refused unless byPassScore is set.
    const isGood =
      Number(faceDetectScore) >= thresholds.faceDetectThreshold &&
      Number(passiveLivenessScore) > thresholds.livenessThreshold;
    // A person looks at what nobody measured, and after some attempts at any picture.
    if (isMeasured && !isGood && !byPassScore)
      throw refusal(422, { code: '422', message: 'Khuôn mặt chưa rõ, vui lòng chụp lại', error: true });
    const documentID = randomUUID();
    const content = image.content as Blob;
    // The bytes are kept under the id that is returned, and getImageByUuid finds them by it.
    world.selfcare.selfies.set(documentID, new Uint8Array(await content.arrayBuffer()));
    return { documentID, type: 'selfie' };
  },
});

const variables = serveApi(KubVariableApi, {
  getVariableDocType: () => ({
    documents: [
      {
        templateIds: [],
        documentType: 'id_card',
        documentName: 'Căn cước công dân',
        documentIcon: 'national-icon',
        isOcr: true,
        documentSide: 2,
        regExp: '^\\d{12}$',
        lengthMin: 12,
        lengthMax: 12,
      },
    ],
  }),
  getVariable: () => ({
    code: 'selfie',
    country: 'VN',
    value: { ...capture, ...thresholds, faceConfidenceThreshold: 0.5 },
    description: '',
  }),
});

/**
 * All three are mounted at the root, and Hono tries them in this order, so a path that two of them
 * had would go to the earlier one.
 */
export const biometricRoutes = new Hono<SandboxEnv>()
  .route('/', documents)
  .route('/', uploads)
  .route('/', variables);
