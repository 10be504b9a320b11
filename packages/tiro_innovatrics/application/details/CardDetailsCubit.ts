import { Cubit, record } from 'sarvo_bloc';
import { tidy } from 'sarvo_shared_core';
import type { IdCardFormModel, IdCardResult, InnovatricsIdCardArguments, PostalAddress } from 'tiro_domain';
import type { BiometricsFailure } from '../../domain/cards/BiometricsFailure.ts';
import { cardRules } from '../../domain/details/fieldRules.ts';
import { knownOwner } from '../../domain/details/knownOwner.ts';
import type { IdCardRepository } from '../../infrastructure/cards/idCardRepository.ts';

interface CardDetailsState {
  readonly card: IdCardFormModel;
  readonly isLoading: boolean;
  /** The lender knows the name, so it stays. */
  readonly hasKnownName: boolean;
  readonly isSaving: boolean;
}

export interface CardToCheck {
  readonly card: IdCardFormModel;
  readonly journey: Pick<
    InnovatricsIdCardArguments,
    'flowInstanceId' | 'flowStage' | 'isExistingUser' | 'way' | 'cuid' | 'productType' | 'addressHint'
  >;
  /** The customer has checked it before, so their address is the latest. */
  readonly isConfirmed: boolean;
}

interface CardDetailsServices {
  readonly repository: Pick<IdCardRepository, 'pifNameRequest' | 'pifAddressRequest' | 'updateSubmission'>;
  /** Gives whether the customer tries again. */
  readonly tell: (failure: BiometricsFailure) => Promise<boolean>;
  readonly finish: (result: IdCardResult) => void;
}

/** The lender's own record of the customer counts for these products. */
const lookedUp = /CLX|CCX/i;
/** Of these, also the classic way lets nobody change a name that the lender knows. */
const keepsName = /CLX/i;

/** What was read from a card, while the customer checks and corrects it. */
export class CardDetailsCubit extends Cubit<CardDetailsState> {
  readonly #journey: CardToCheck['journey'];
  readonly #services: CardDetailsServices;
  /** The back-end knows these. */
  #read: string;

  constructor({ card, journey, isConfirmed }: CardToCheck, services: CardDetailsServices) {
    const { isExistingUser = false, way, productType = '' } = journey;
    const isSettled = way === 'classic' && isConfirmed && !keepsName.test(productType);
    const isLoading = isExistingUser && !isSettled && lookedUp.test(productType);
    const secondAddress = card.isAddressSame ? {} : card.secondAddress;
    const state = { card: { ...card, secondAddress }, isLoading, hasKnownName: false, isSaving: false };
    super(record('CardDetailsState', state));
    this.#journey = journey;
    this.#services = services;
    this.#read = numbersOf(card);
    if (isLoading) void this.#lookUp(isConfirmed);
  }

  change(changes: Partial<IdCardFormModel>): void {
    this.patch({ card: { ...this.state.card, ...changes } });
  }

  /** The back-end must know a corrected card before anybody relies on it. Nobody waits for what it has read itself. */
  async confirm(): Promise<void> {
    const result = this.#result();
    if (result === undefined || this.state.isSaving) return;
    this.patch({ isSaving: true });
    const send = () =>
      this.#services.repository.updateSubmission({
        imageId: result.uploadedImageId,
        idNumber: result.idNumber,
        issDate: result.dateIssue,
        expDate: result.dateExpiry,
      });
    if (numbersOf(this.state.card) === this.#read) {
      void send();
      return this.#services.finish(result);
    }
    // It may arrive without an answer.
    this.#read = '';
    const first = await send();
    const sent = first.isErr() && !this.isClosed ? await send() : first;
    if (this.isClosed) return;
    if (sent.isOk()) return this.#services.finish(result);
    this.patch({ isSaving: false });
    if (await this.#services.tell(sent.error)) await this.confirm();
  }

  async #lookUp(isConfirmed: boolean): Promise<void> {
    const { repository } = this.#services;
    const { way, cuid, productType = '' } = this.#journey;
    const [name, address] = await Promise.all([
      repository.pifNameRequest(cuid),
      isConfirmed ? undefined : repository.pifAddressRequest(cuid),
    ]);
    const known = knownOwner(name.unwrapOr(undefined)?.data, address?.unwrapOr(undefined)?.data);
    this.change({ ...known, ...(known.secondAddress && { isAddressSame: false }) });
    const isKept = way !== 'classic' || keepsName.test(productType);
    // Nobody could go on with a wrong one that stays.
    this.patch({ isLoading: false, hasKnownName: isKept && cardRules.name(known.fullName ?? '') });
  }

  /** None while something is missing. */
  #result(): IdCardResult | undefined {
    const { card } = this.state;
    const { uploadedImageId, idNumber, fullName, gender, dateOfBirth, issueDate, isAddressSame } = card;
    if (!idNumber || !fullName || !gender || !dateOfBirth || !issueDate) return undefined;
    const firstAddress = tidied(card.firstAddress);
    return {
      flowInstanceId: this.#journey.flowInstanceId,
      flowStage: this.#journey.flowStage,
      uploadedImageId,
      idNumber,
      fullName: tidy(fullName),
      gender,
      dateBirth: dateOfBirth,
      dateIssue: issueDate,
      dateExpiry: card.expiryDate,
      firstAddress,
      secondAddress: isAddressSame ? firstAddress : tidied(card.secondAddress),
      isAddressSame,
    };
  }
}

const tidied = ({ streetName = '', houseNumber = '', ...places }: PostalAddress): PostalAddress => ({
  ...places,
  streetName: tidy(streetName),
  houseNumber: tidy(houseNumber),
});

const numbersOf = ({ idNumber, issueDate, expiryDate }: IdCardFormModel): string =>
  [idNumber, issueDate, expiryDate].join();
