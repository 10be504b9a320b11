import type { Declaration } from './declarations.ts';
import { type Declarations, type ElementClass, FormElement } from './FormElement.ts';
import type { Property } from './Property.ts';

type ValueOf<D> = D extends Declaration<infer T> ? T : never;

/** Each declared property has its value under its name, and itself under the name with "Property". */
type Accessors<D extends Declarations> = {
  readonly [K in keyof D]: ValueOf<D[K]>;
} & {
  readonly [K in keyof D & string as `${K}Property`]: Property<ValueOf<D[K]>>;
};

/**
 * A type of element, all of which is its table:
 * `class Terms extends element('terms', { months: integer }) {}`.
 * With a base it has the base's properties too, and they come first. A type that is only a base has no key.
 */
export function element<D extends Declarations, B extends FormElement = FormElement>(
  typeKey: string,
  properties: D,
  Base: ElementClass<B> = FormElement as ElementClass<B>,
): ElementClass<B & Accessors<D>> {
  class Element extends (Base as ElementClass) {
    static override readonly typeKey = typeKey;
    static override readonly declarations = { ...Base.declarations, ...properties };
  }
  for (const name of Object.keys(properties)) {
    Object.defineProperties(Element.prototype, {
      [name]: {
        get(this: FormElement) {
          return this.getProperty(name).value;
        },
      },
      [`${name}Property`]: {
        get(this: FormElement) {
          return this.getProperty(name);
        },
      },
    });
  }
  return Element as ElementClass as ElementClass<B & Accessors<D>>;
}
