import type { ElementClass, FormElement } from '../model/FormElement.ts';
import { MutableProperty } from '../model/Property.ts';
import { JsonParserNode } from '../parsing/JsonParserNode.ts';
import type { ParserNode } from '../parsing/ParserNode.ts';
import type { FormLog } from '../parsing/parseForm.ts';
import { buildForm, type FormData } from './buildForm.ts';
import type { ValueChange } from './FormElementEvent.ts';

/** Holds the form that is on screen, and is the one place where its values are changed. */
class FormManager {
  protected readonly log: FormLog;
  #data: FormData | undefined;

  constructor(log: FormLog) {
    this.log = log;
  }

  /** Nothing until the first form is loaded. */
  get form(): FormElement | undefined {
    return this.#data?.form;
  }

  get formElementMap(): ReadonlyMap<string, FormElement> {
    return this.#data?.formElementMap ?? new Map();
  }

  fillFromFormData(data: FormData): void {
    this.#data = data;
  }

  /** When this returns, everything that depends on the value is new. A change that the form doesn't allow is logged. */
  changeValue({ elementId, propertyName, value }: ValueChange): void {
    const element = this.formElementMap.get(elementId);
    if (element === undefined) {
      this.log.w(`Value cannot be changed because element ${elementId} is not present`);
      return;
    }
    const property = element.getProperty(propertyName);
    if (property instanceof MutableProperty && property.type.accepts(value)) property.setValue(value);
    else this.log.w(`Value cannot be changed because element ${elementId} is not mutable`);
  }
}

/** Loads forms from definitions. The form before stays if one can't be read. */
export abstract class ParsedFormManager extends FormManager {
  protected abstract read(content: string): ParserNode;

  init(content: string, types: readonly ElementClass[]): void {
    this.fillFromFormData(buildForm(this.read(content), types, this.log));
  }
}

export class JsonFormManager extends ParsedFormManager {
  protected override read(content: string): ParserNode {
    return JsonParserNode.read(content);
  }
}
