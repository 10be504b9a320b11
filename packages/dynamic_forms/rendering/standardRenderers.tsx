/*
 * Draws forms and form groups as a view of their children in order, each through FormElementView,
 * so that a child finds its own renderer and fails alone.
 */
import { View } from 'react-native';
import { Form, FormGroup } from '../elements/Form.ts';
import { type ElementProps, type FormElementRenderer, renderer } from './FormElementRenderer.ts';
import { FormElementView } from './FormElementView.tsx';

function ChildrenView({ element }: ElementProps<Form | FormGroup>) {
  return (
    <View>
      {element.children.map((child, index) => (
        <FormElementView key={index} element={child} />
      ))}
    </View>
  );
}

export const standardRenderers: readonly FormElementRenderer[] = [
  renderer(Form, ChildrenView),
  renderer(FormGroup, ChildrenView),
];
