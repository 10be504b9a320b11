import type { AnswerPicture } from '../../../selfcare/standIns/answerPicture.ts';
import type { Element } from '../../Element.ts';
import { flag, oneOf } from '../../Field.ts';
import type { Flow } from '../../Flow.ts';
import { needs, type Step } from '../../Journey.ts';
import { localized } from '../localized.ts';

/** A part of the application form. */
export type Section = Pick<Step, 'element' | 'check'>;

type Properties = Omit<Element, '@name' | 'id'>;

/** `check`: what the lender refuses as soon as it is saved. A part that is missing is refused at the end. */
export function section(
  name: string,
  properties: Properties | ((flow: Flow) => Properties),
  check: Step['check'] = () => [],
): Section {
  const isCompleted = flag();
  return {
    element: (flow) => ({
      '@name': name,
      id: name,
      isCompleted,
      ...(typeof properties === 'function' ? properties(flow) : properties),
    }),
    check: (flow) => [
      ...needs(isCompleted, 'Vui lòng điền mục này', 'Please fill this in')(flow),
      ...check(flow),
    ],
  };
}

type Answers<M extends string> = Readonly<
  Record<M, readonly [vietnamese: string, english: string, picture: AnswerPicture]>
>;

/** A question whose answers are pictures, with the field for the chosen one. */
export function choice<M extends string>(name: string, type: string, answers: Answers<M>) {
  const members = Object.keys(answers) as M[];
  return {
    selected: oneOf(type, members),
    items: ({ origin }: Flow): readonly Element[] =>
      members.map((member) => {
        const [vietnamese, english, picture] = answers[member];
        return {
          '@name': name,
          id: `${name}_${member}`,
          selectionItemType: `${type}.${member}`,
          imageUrl: `${origin}/image/answer-${picture}/`,
          text: localized(vietnamese, english),
        };
      }),
  };
}
