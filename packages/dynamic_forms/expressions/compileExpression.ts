import type { Expression } from '../model/Property.ts';
import type { ValueType } from '../model/ValueType.ts';
import { fitTo } from './conversions.ts';
import { ExpressionReader, type Resolve } from './ExpressionReader.ts';

/** Throws where the text is no expression, names what isn't there, or gives another type than the property has. */
export function compileExpression<T>(source: string, type: ValueType<T>, resolve: Resolve): Expression<T> {
  const reader = new ExpressionReader(source, resolve);
  const evaluate = fitTo(type, reader.read());
  return { references: reader.references, evaluate };
}
