import { Cubit, record } from 'sarvo_bloc';
import type { IdCardFormModel } from 'tiro_domain';
import type { IdCardRepository } from '../../infrastructure/cards/idCardRepository.ts';

/** Where they lie. */
export interface CardPictures {
  readonly front: string | undefined;
  readonly back: string | undefined;
  /** What is missing could not be loaded. The card can be checked without. */
  readonly hasFailed: boolean;
}

interface CardPicturesServices {
  readonly repository: Pick<IdCardRepository, 'getThumbnailIdCard'>;
  readonly keepPicture: (content: Uint8Array) => Promise<string>;
  readonly deletePicture: (picture: string) => Promise<void>;
}

type Card = Pick<IdCardFormModel, 'uploadedImageId' | 'frontSideUriPath' | 'backSideUriPath'>;
const sides = ['front', 'back'] as const;

/** Both sides of a card: as the customer has just photographed them, else as the back-end has them. */
export class CardPicturesCubit extends Cubit<CardPictures> {
  readonly #imageId: string;
  readonly #services: CardPicturesServices;
  readonly #received = new Set<string>();

  constructor(
    { uploadedImageId, frontSideUriPath: front, backSideUriPath: back }: Card,
    services: CardPicturesServices,
  ) {
    super(record('CardPictures', { front, back, hasFailed: false }));
    this.#imageId = uploadedImageId;
    this.#services = services;
    // Some documents have but one side.
    if (front === undefined) void this.load();
  }

  /** Whatever is missing. */
  async load(): Promise<void> {
    this.patch({ hasFailed: false });
    const missing = sides.filter((side) => this.state[side] === undefined);
    const found = await Promise.all(missing.map((side) => this.#receive(side)));
    this.patch({ hasFailed: !found.every(Boolean) });
  }

  override close(): void {
    for (const picture of this.#received) void this.#services.deletePicture(picture);
    super.close();
  }

  async #receive(side: (typeof sides)[number]): Promise<boolean> {
    const { repository, keepPicture, deletePicture } = this.#services;
    const content = await repository.getThumbnailIdCard(this.#imageId, side);
    if (content.isErr()) return false;
    const picture = await keepPicture(content.value);
    if (this.isClosed) {
      await deletePicture(picture);
      return true;
    }
    this.#received.add(picture);
    this.patch({ [side]: picture });
    return true;
  }
}
