import { type Observable, Subject } from 'rxjs';
import type { ParserNode } from '../parsing/ParserNode.ts';
import { boolean, type Declaration, withDefault } from './declarations.ts';
import { ImmutableProperty, type Property } from './Property.ts';
import { elementType } from './types.ts';

export type Declarations = Readonly<Record<string, Declaration<unknown>>>;

/** What an element is read from. */
export interface ElementSource {
  readonly node: ParserNode;
  readonly parent: FormElement | undefined;
  parse(node: ParserNode, parent: FormElement): FormElement;
  /** For a list, which can do without a member whose type is unknown. */
  parseMember(node: ParserNode, parent: FormElement): FormElement | undefined;
}

export interface ElementClass<E extends FormElement = FormElement> {
  new (source?: ElementSource): E;
  /** The name of the type in definitions. */
  readonly typeKey: string;
  readonly declarations: Declarations;
}

const isVisible = withDefault(boolean, true);

/** The base of all that a form consists of. Its data are named properties, in the order in which they are declared. */
export class FormElement {
  static readonly typeKey: string = '';
  static readonly declarations: Declarations = {};

  readonly id: string | undefined;
  readonly externalMessageId: string | undefined;
  readonly #properties = new Map<string, Property<unknown>>();
  #changes: Subject<string> | undefined;
  #revision = 0;

  /** Without a source, every property has its default. */
  constructor(source?: ElementSource) {
    this.id = source?.node.attribute('id');
    this.externalMessageId = source?.node.attribute('externalMessageId');
    this.registerProperty('isVisible', isVisible.read('isVisible', this, source));
    if (source?.parent) this.registerProperty('parent', new ImmutableProperty(elementType(), source.parent));
    for (const [name, declaration] of Object.entries((this.constructor as ElementClass).declarations)) {
      this.registerProperty(name, declaration.read(name, this, source));
    }
  }

  /** The type's name in analytics. The class's own name is lost in a release build. */
  get typeName(): string {
    const { typeKey } = this.constructor as ElementClass;
    return typeKey.charAt(0).toUpperCase() + typeKey.slice(1);
  }

  get isVisible(): boolean {
    return this.getProperty('isVisible').value === true;
  }

  get parent(): FormElement | undefined {
    const parent = this.#properties.get('parent')?.value;
    return parent instanceof FormElement ? parent : undefined;
  }

  get properties(): ReadonlyMap<string, Property<unknown>> {
    return this.#properties;
  }

  /** The name of each property that has a new value. */
  get propertyChanged(): Observable<string> {
    this.#changes ??= new Subject();
    return this.#changes;
  }

  /** Grows with every change, so that a view can tell whether it missed one. */
  get revision(): number {
    return this.#revision;
  }

  registerProperty(name: string, property: Property<unknown>): void {
    this.#properties.set(name, property);
    if (property instanceof ImmutableProperty) return;
    property.belongTo(() => {
      this.#revision++;
      this.#changes?.next(name);
    });
  }

  getProperty(name = 'value'): Property<unknown> {
    const property = this.#properties.get(name);
    if (property === undefined) throw new Error(`Can't get expressions for ${name}`);
    return property;
  }

  getFirstParentOfType<E extends FormElement>(Type: ElementClass<E>): E | undefined {
    let ancestor = this.parent;
    while (ancestor !== undefined && !(ancestor instanceof Type)) ancestor = ancestor.parent;
    return ancestor;
  }

  /** Two elements with the same fields are still two. */
  equals(other: FormElement): boolean {
    return this === other;
  }
}
