import { type ElementClass, FormElement, getFormElementIterator, MutableProperty } from 'dynamic_forms';
import { type Observable, Subject } from 'rxjs';
import { inTurn } from 'sarvo_bloc';
import { MultiWorkflowFormManager, StepForm } from 'sarvo_dynamic_forms/forms';
import type { FormPropertyValue } from 'sarvo_dynamic_forms/workflow';
import type { GlobalTrackingProperties, Logger } from 'sarvo_shared_core';
import { CompletedElement } from '../domain/elements/CompletedElement.ts';
import { UpdateableBase } from '../domain/elements/WaitingForm.ts';

/** What the app keeps for itself. */
const excludedProperties = new Map([['avatarCategorySelectGroup', ['selectedTitle', 'selectedIconUrl']]]);

/** Steps as analytics know them. Others go by their own name. */
const businessRouteNames = new Map([
  ['ApplicationForm', 'loan_origination_application_form'],
  ['AdditionalDocuments', 'loan_origination_additional_documents'],
  ['DisbursementMethod', 'loan_origination_disbursement_method'],
  ['ConfirmAction', 'loan_origination_confirm_action'],
  ['NoOffers', 'loan_origination_no_offers'],
  ['LegalConsent', 'loan_origination_legal_consent'],
  ['PosSelection', 'loan_origination_pos_selection'],
  ['PosWaiting', 'pos_waiting'],
  ['AccountVerification', 'loan_origination_account_verification'],
  ['OfferMenu', 'loan_origination_offer_menu'],
  ['StatementChannel', 'loan_origination_statement_channel'],
  ['ProductOfferDetailCredit', 'loan_origination_product_calculator'],
  ['ProductOfferDetailCash', 'loan_origination_product_calculator'],
]);

/** In these the customer waits for the lender, who leaves them by himself. */
const awaitingSignature = ['LoanSignatureCheck', 'LoanSignaturePosCheck', 'LoanSignatureSign'];

interface Services {
  /** What the form can consist of. */
  readonly types: readonly ElementClass[];
  readonly logger: Logger;
  readonly trackingProperties: GlobalTrackingProperties;
}

/** The form of the loan that the customer applies for or signs. All screens of its journey's steps share it. */
export class LoanSharedFormManager extends MultiWorkflowFormManager {
  readonly #services: Services;
  /** The definition of the current form. */
  content = '';
  readonly #formChanged = new Subject<void>();
  /**
   * A step that fails to save takes back what it wrote. Whoever left it meanwhile may have opened and saved it
   * again, and must not lose that.
   */
  readonly savesInTurn = inTurn();
  /** What the back-end has, by element and property. Nothing there is not the same as an empty text. */
  #confirmedValues: ReadonlyMap<string, string | undefined> = new Map();
  /** Of which it may have others: a call with them failed. */
  #doubtful: ReadonlySet<string> = new Set();

  constructor(services: Services) {
    super(services.logger);
    this.#services = services;
  }

  /** Another form is current: the journey's screen and its steps load them. */
  get formChanged(): Observable<void> {
    return this.#formChanged;
  }

  /** Loads what the back-end sent. Gives whether it could be read; if not, the form before is still there. */
  initWithContent(content: string): boolean {
    try {
      this.init(content, this.#services.types);
    } catch (error) {
      this.#services.logger.e('Unexpected error in loan origination unified', error);
      return false;
    }
    this.content = content;
    this.#confirmedValues = new Map();
    this.#doubtful = new Set();
    this.confirmSuccessUpdate(this.getPropertiesForSave(false));
    this.#nameScreen();
    this.#formChanged.next();
    return true;
  }

  /** Shows a form from before once more. Where the back-end has other values by now, these are sent. */
  restore(content: string): void {
    this.init(content, this.#services.types);
    this.content = content;
    this.#formChanged.next();
  }

  /** What the customer may have entered: all of it, or what the back-end does not have yet. */
  getPropertiesForSave(onlyChangedValues: boolean): readonly FormPropertyValue[] {
    return [...this.#elementsById().values()].reverse().flatMap((element) => {
      const values = valuesOf(element);
      if (!onlyChangedValues) return values;
      const isAwaited = isToBeCompleted(element);
      return values.filter((it) => {
        const key = keyOf(it);
        return this.#confirmedValues.get(key) !== it.value || (this.#doubtful.has(key) && !isAwaited);
      });
    });
  }

  /** To be called once the back-end has taken the values. */
  confirmSuccessUpdate(sent: readonly FormPropertyValue[]): void {
    const confirmed = new Map(sent.map((it) => [keyOf(it), it.value]));
    this.#confirmedValues = new Map([...this.#confirmedValues, ...confirmed]);
    this.#doubtful = new Set([...this.#doubtful].filter((key) => !confirmed.has(key)));
  }

  /**
   * To be called when a call failed: the back-end may have kept these all the same. Later calls say what they are
   * by then, save in a part that the customer has yet to complete: what is missing there would be refused.
   */
  doubtValues(sent: readonly FormPropertyValue[]): void {
    this.#doubtful = new Set([...this.#doubtful, ...sent.map(keyOf)]);
  }

  /** Of two with one id, the first. */
  #elementsById(): ReadonlyMap<string, FormElement> {
    const elements = this.form ? [...getFormElementIterator(FormElement, this.form)] : [];
    return new Map(elements.reverse().flatMap((it) => (it.id === undefined ? [] : [[it.id, it]])));
  }

  /** The type of what the first step shows: "ApplicationForm". */
  get stepName(): string | undefined {
    if (this.form === undefined) return undefined;
    const [step] = getFormElementIterator(StepForm, this.form);
    return step?.child?.typeName;
  }

  get isAwaitingSignature(): boolean {
    return awaitingSignature.includes(this.stepName ?? '');
  }

  /** Whether the workflow can leave the step without the customer. */
  get isAwaiting(): boolean {
    const asked = this.form ? [...getFormElementIterator(UpdateableBase, this.form)] : [];
    return asked.length > 0 || this.isAwaitingSignature;
  }

  #nameScreen(): void {
    const name = this.stepName;
    if (name === undefined) return;
    const { trackingProperties } = this.#services;
    trackingProperties.previousScreen = trackingProperties.currentScreen;
    trackingProperties.currentScreen = businessRouteNames.get(name) ?? name;
  }
}

function valuesOf(element: FormElement): readonly FormPropertyValue[] {
  const { id = '', properties } = element;
  const excluded = excludedProperties.get((element.constructor as ElementClass).typeKey) ?? [];
  return [...properties]
    .filter(([name, property]) => property instanceof MutableProperty && !excluded.includes(name))
    .map(([name, { text }]) => ({ id, property: name, value: text === 'null' ? undefined : text }));
}

function isToBeCompleted(element: FormElement): boolean {
  const outer = element.getFirstParentOfType(CompletedElement);
  if (outer) return isToBeCompleted(outer);
  return element instanceof CompletedElement && !element.isCompleted;
}

const keyOf = ({ id, property }: FormPropertyValue) => `${id}.${property}`;
