/*
 * Chooses how this platform collects and sends what applications are judged by. On Android the
 * native collector writes a file, whose text is kept on the device and then sent; elsewhere a
 * plain record is made and sent at once. Callers see only IScoringDevice, and collect's result is
 * the data that they pass to send.
 */
import { requireOptionalNativeModule } from 'expo';
import { File } from 'expo-file-system';
import { deleteFile } from 'kub_platform/scratchFile';
import { Platform } from 'react-native';
import { type CollectionTemplate, consentCodesOf } from '../../domain/CollectionTemplate.ts';
import type { CollectionOrder, IScoringDevice } from '../../domain/IScoringDevice.ts';
import { keepUpload, sendKeptUpload } from '../uploads/keptUpload.ts';
import { uploadNow } from '../uploads/uploadNow.ts';
import { askForPermissions } from './askForPermissions.ts';
import { plainRecord } from './plainRecord.ts';

/** As the collector was promised it: every key is there, and no other. */
const forCollector = ({ id, eventCode, items }: CollectionTemplate) => ({
  id,
  eventCode,
  items:
    items?.map(({ name, fields }) => ({
      name,
      fields: fields?.map((field) => ({ name: field.name, consentCode: field.consentCode ?? null })) ?? null,
    })) ?? null,
});
type DataSets = ReturnType<typeof forCollector>;

/** The collector's SDK, which a build brings as a native module of the name "datascore". */
interface DatascoreSdk {
  getRequiredPermission(template: DataSets): Promise<readonly string[]>;
  /** Gives the address of the file in which it wrote what it found. */
  fetchData(order: {
    readonly eventName: string;
    readonly templateId: string;
    readonly approvedConsents: readonly string[];
    readonly dataSets: DataSets;
  }): Promise<string>;
}

/**
 * Null in a build without the module. Asking for permissions then yields an empty list, while
 * collecting on Android throws.
 */
const sdk = requireOptionalNativeModule<DatascoreSdk>('datascore');

const getRequiredPermissions = async (template: CollectionTemplate) =>
  sdk ? sdk.getRequiredPermission(forCollector(template)) : [];

async function collect({ eventCode, template }: CollectionOrder): Promise<string> {
  if (sdk === null) throw new Error('This build has no collector');
  // Unlike plainRecord, which has a fallback for the template's id, the collector needs the
  // template for its data sets and consents.
  if (template === undefined) throw new Error('Nobody has said what to collect');
  const file = await sdk.fetchData({
    eventName: eventCode,
    templateId: template.id,
    approvedConsents: consentCodesOf(template),
    dataSets: forCollector(template),
  });
  // The file holds what was found about the customer, so it is deleted even when reading it fails.
  // The await keeps deletion from starting before the text is read.
  try {
    return await new File(file).text();
  } finally {
    await deleteFile(file);
  }
}

const android: IScoringDevice = {
  getRequiredPermissions,
  askForPermissions,
  collect,
  // Kept before it is sent, so that the background task, which calls sendKeptUpload as well, still
  // finds it after a failure. Only a failure to keep it reaches the caller.
  async send(upload) {
    await keepUpload(upload);
    // What fails now is sent in the background.
    await sendKeptUpload().catch(() => {});
  },
};

const ios: IScoringDevice = {
  getRequiredPermissions,
  async askForPermissions(names) {
    // The questions come one after the other, tracking last. A failure of the tracking question
    // reaches the caller, while askForPermissions swallows those of its own requests.
    await askForPermissions(names);
    await (await import('expo-tracking-transparency')).requestTrackingPermissionsAsync();
  },
  collect: async (order) => plainRecord(order),
  send: uploadNow,
};

/**
 * Whatever is not Android, the web included, takes the plain record.
 */
export const scoringDevice = Platform.OS === 'android' ? android : ios;
