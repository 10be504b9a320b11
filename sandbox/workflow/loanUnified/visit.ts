/*
 * Lets a customer who brings papers choose a shop and a time, then shows a waiting page until the
 * visit counts as done. The two steps share the `selected…` fields: `posSelection` offers them as
 * fields to fill in, and `posWaiting` reads them back as plain values. Both show the same
 * application code and list of documents.
 */
import { parseDateTime } from 'sarvo_shared_core/DateTime';
import shops from '../../selfcare/origination/shops.json' with { type: 'json' };
import { Field, flag, text } from '../Field.ts';
import type { Flow } from '../Flow.ts';
import type { Step } from '../Journey.ts';
import { bringsDocuments, selectedDocuments } from './additionalDocuments.ts';

const selectedPos = text();
const selectedPosInfo = text();
/**
 * `parseDateTime` serves only as a test here: the text is kept as it was sent, and a throw becomes
 * `undefined`, which the player refuses as an unreadable answer.
 */
const selectedTime = new Field<string>('a date and time', null, (it) => {
  try {
    parseDateTime(it);
    return it;
  } catch {
    return undefined;
  }
});
const update = flag();

/**
 * The first eight characters in capitals: an id that begins with `3f2a9c1e-77` gives `3F2A9C1E`.
 */
export const applicationCodeOf = ({ id }: Flow): string => id.slice(0, 8).toUpperCase();

const documentsOf = ({ get }: Flow) =>
  (get(selectedDocuments) ?? []).map((additionalDocumentType) => ({
    '@name': 'additionalDocumentSelectionItem',
    additionalDocumentType,
  }));

/** Whoever brings papers says where. */
export const posSelection: Step = {
  id: 'posSelection',
  isNeeded: bringsDocuments,
  element: (flow) => ({
    '@name': 'posSelection',
    id: 'posSelection',
    applicationCode: applicationCodeOf(flow),
    documents: documentsOf(flow),
    isExistingUser: false,
    isUnifiedText: true,
    processType: 'bringDocuments',
    selectedPos,
    selectedPosInfo,
    selectedTime,
  }),
  // Only a shop code from the list passes, so having chosen none is refused too.
  check: ({ get }) =>
    shops.some(({ shopCode }) => shopCode === get(selectedPos))
      ? []
      : [[selectedPos, 'Vui lòng chọn cửa hàng', 'Please choose a shop']],
};

/** Nobody goes anywhere here: the customer has been to the shop after a minute. */
const isDone = ({ secondsInStep }: Flow) => secondsInStep >= 60;

/** Some shops scan a code, others ask for the application's. */
export const posWaiting: Step = {
  id: 'posWaiting',
  // Looks at the chosen shop instead of asking `bringsDocuments` again.
  isNeeded: ({ get }) => get(selectedPos) !== null,
  element: (flow) => {
    // Looked up again for its desk settings. If the shop is not found or its desk scans no codes,
    // `qrData` is null and the application code remains.
    const shop = shops.find(({ shopCode }) => shopCode === flow.get(selectedPos));
    return {
      '@name': 'posWaiting',
      id: 'posWaiting',
      applicationCode: applicationCodeOf(flow),
      documents: documentsOf(flow),
      offerId: flow.initData.offerId,
      qrData: shop?.desk.scansCodes ? `https://tiro.example/application/${flow.id}` : null,
      selectedPos: flow.get(selectedPos),
      selectedPosInfo: flow.get(selectedPosInfo),
      selectedTime: flow.get(selectedTime),
      update,
      updateIntervalSecs: 3,
      waitingActive: !isDone(flow),
      waitingType: 'posSelection',
    };
  },
  isDone,
};
