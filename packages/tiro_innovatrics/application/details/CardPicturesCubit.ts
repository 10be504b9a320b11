import { Cubit, copyWith, record } from 'sarvo_bloc';
import type { IdCardFormModel } from 'tiro_domain';
import type { IdCardRepository } from '../../infrastructure/cards/IdCardRepository.ts';

/** Where they lie. */
export interface CardPictures {
  readonly front: string | undefined;
  readonly back: string | undefined;
}

interface CardPicturesServices {
  readonly repository: Pick<IdCardRepository, 'getThumbnailIdCard'>;
  readonly keepPicture: (content: Uint8Array) => Promise<string>;
  readonly deletePicture: (picture: string) => Promise<void>;
  /** Gives whether the customer tries again. */
  readonly tell: () => Promise<boolean>;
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
    super(record('CardPictures', { front, back }));
    this.#imageId = uploadedImageId;
    this.#services = services;
    void this.#load();
  }

  override close(): void {
    for (const picture of this.#received) void this.#services.deletePicture(picture);
    super.close();
  }

  async #load(): Promise<void> {
    const missing = sides.filter((side) => this.state[side] === undefined);
    const found = await Promise.all(missing.map((side) => this.#receive(side)));
    if (this.isClosed || found.every(Boolean)) return;
    if ((await this.#services.tell()) && !this.isClosed) await this.#load();
  }

  async #receive(side: keyof CardPictures): Promise<boolean> {
    const { repository, keepPicture, deletePicture } = this.#services;
    const content = await repository.getThumbnailIdCard(this.#imageId, side);
    if (content.isErr()) return false;
    const picture = await keepPicture(content.value);
    if (this.isClosed) {
      await deletePicture(picture);
      return true;
    }
    this.#received.add(picture);
    this.emit(copyWith(this.state, { [side]: picture }));
    return true;
  }
}
