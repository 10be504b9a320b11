import type { Result } from 'neverthrow';
import { Cubit, record } from 'sarvo_bloc';
import type { IdCardFormModel, InnovatricsIdCardArguments } from 'tiro_domain';
import type { BiometricsFailure } from '../../domain/cards/BiometricsFailure.ts';
import type { DocumentOcrResponse, DocumentTypeItem } from '../../domain/cards/CardReading.ts';
import { cardOf } from '../../domain/cards/cardOf.ts';
import type { CaptureAttempts } from '../../infrastructure/CaptureAttempts.ts';
import type { cardReadings } from '../../infrastructure/cards/cardReadings.ts';

interface IdCardState {
  /** "unsent": the pictures have not reached the back-end, and wait for another try. */
  readonly step: 'selection' | 'instruction' | 'capture' | 'reading' | 'unsent' | 'details';
  /** The kind that the customer has chosen. */
  readonly document: DocumentTypeItem | undefined;
  /** What was read, or was confirmed before. */
  readonly card: IdCardFormModel | undefined;
  /** Why they are "unsent": the back-end was there, but could not read them now. */
  readonly isUnavailable: boolean;
}

interface IdCardServices {
  readonly readings: ReturnType<typeof cardReadings>;
  readonly attempts: Pick<CaptureAttempts, 'countOf'>;
  /** Where the journey takes one kind only, nobody is asked which. */
  readonly onlyKind: DocumentTypeItem | undefined;
  /** So many refusals, and the customer goes on with whatever was read. */
  readonly patience: number;
  /** Whether the details show the pictures that were taken, in place of the back-end's. */
  readonly keepsPictures: boolean;
  readonly deletePicture: (picture: string) => Promise<void>;
  /** `message`: what the back-end says of a card that it can't read. Gives whether the customer tries again. */
  readonly tell: (message: string | undefined) => Promise<boolean>;
}

/** Leads from the kind of document over its pictures to what stands on it. */
export class IdCardCubit extends Cubit<IdCardState> {
  readonly #journey: InnovatricsIdCardArguments;
  readonly #services: IdCardServices;
  #pictures: readonly string[] = [];

  constructor(journey: InnovatricsIdCardArguments, services: IdCardServices) {
    const { savedResult: card } = journey;
    const step = card ? 'details' : 'selection';
    super(record('IdCardState', { step, document: undefined, card, isUnavailable: false }));
    this.#journey = journey;
    this.#services = services;
    if (!card && services.onlyKind) this.choose(services.onlyKind);
  }

  choose(document: DocumentTypeItem): void {
    this.patch({ step: this.#journey.isIntroduced ? 'capture' : 'instruction', document });
  }

  photograph(): void {
    this.#deletePictures();
    this.patch({ step: 'capture' });
  }

  giveUp(): void {
    this.#deletePictures();
    this.patch({ step: 'instruction' });
  }

  async read(pictures: readonly string[]): Promise<void> {
    this.#pictures = pictures;
    this.patch({ step: 'reading' });
    const reading = await this.#send(pictures);
    if (this.isClosed) return;
    if (reading.isOk() && (await this.#isGoodEnough(reading.value)))
      return this.#show(cardOf(reading.value, this.#pictures.length));
    const failure = reading.isErr() ? reading.error.case : undefined;
    const isUnavailable = failure === 'unavailable';
    if (isUnavailable || failure === 'networkIssue') return this.patch({ step: 'unsent', isUnavailable });
    const triesAgain = await this.#services.tell(complaintOf(reading));
    if (this.isClosed) return;
    if (triesAgain) this.photograph();
    else this.giveUp();
  }

  readAgain(): Promise<void> {
    return this.read(this.#pictures);
  }

  /** What the customer doesn't like is photographed anew, and takes the place of the former card. */
  retake(): void {
    this.#deletePictures();
    const { onlyKind } = this.#services;
    this.patch(onlyKind ? { step: 'capture', document: onlyKind } : { step: 'selection' });
  }

  /** Nobody's card stays on the device. */
  override close(): void {
    this.#deletePictures();
    super.close();
  }

  #send([frontSide = '', backSide = '']: readonly string[]) {
    const { flowInstanceId, flowStage, imageId } = this.#journey;
    const { document, card } = this.state;
    const { readings } = this.#services;
    const journey = { documentType: document?.documentType ?? 'id_card', flowInstanceId, flowStage };
    const uuid = card?.uploadedImageId || imageId;
    if (!backSide)
      return readings.ocrRequestSingle({
        ...journey,
        file: frontSide,
        isOcr: document?.isOcr ?? true,
        uuid,
      });
    const sides = { ...journey, frontSide, backSide };
    return uuid ? readings.retakeIdcard({ ...sides, uuid }) : readings.getDocumentData(sides);
  }

  /** After some attempts the customer goes on with whatever was read, and fills in the rest. */
  async #isGoodEnough({ statusCode }: DocumentOcrResponse): Promise<boolean> {
    const { flowInstanceId, flowStage, way } = this.#journey;
    // The classic way takes a reading that nobody complains of.
    if (statusCode === 200 || (way === 'classic' && statusCode === undefined)) return true;
    const attempts = await this.#services.attempts.countOf(flowInstanceId);
    return this.#pictures.length > 1
      ? attempts >= this.#services.patience
      : attempts > 3 && flowStage !== 'Signature';
  }

  #show(card: IdCardFormModel): void {
    const [frontSideUriPath, backSideUriPath] = this.#pictures;
    const { keepsPictures } = this.#services;
    if (!keepsPictures) this.#deletePictures();
    this.patch({
      step: 'details',
      card: {
        ...card,
        isAddressSame: this.#journey.isAddressSame ?? false,
        ...(keepsPictures && { frontSideUriPath, backSideUriPath }),
      },
    });
  }

  #deletePictures(): void {
    for (const picture of this.#pictures) void this.#services.deletePicture(picture);
    this.#pictures = [];
  }
}

function complaintOf(reading: Result<DocumentOcrResponse, BiometricsFailure>): string | undefined {
  if (reading.isOk()) return reading.value.statusMessage;
  return reading.error.case === 'messageError' ? reading.error.message : undefined;
}
