/*
 * Checks which elements are drawn again after a change, and how a failing element is contained and
 * recovers. The helper mounts a form with a view that records each drawing and raises a value
 * change when pressed. Changes go back into the manager, whose elements then notify their own
 * views, so no test has to render the whole tree again for them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text, View } from 'react-native';
import { ErrorObserver } from 'sarvo_core';
import { expect, test, vi } from 'vitest';
import { changeOf, FormElementEvent } from '../index.ts';
import { loadSample, Sample } from '../sample.fixture.ts';
import {
  type ElementProps,
  FailedElementsContext,
  FormElementView,
  FormRenderer,
  renderer,
  standardRenderers,
} from './index.ts';

const sample = (id: string, properties: object = {}) => ({ '@name': 'sample', id, ...properties });

/**
 * Both the record of drawn ids and the count of failures live outside React, so reading them
 * causes no drawing.
 */
function show(definition: object) {
  const drawn: (string | undefined)[] = [];
  let failed = 0;
  function SampleView({ element, dispatch }: ElementProps<Sample>) {
    drawn.push(element.id);
    const raise = () => dispatch(FormElementEvent.changeValue(changeOf(element, 'value', 9)));
    return (
      <View>
        <Text onPress={raise}>{`${element.id} ${element.text}`}</Text>
        {element.items.map((item) => (
          <FormElementView key={item.id} element={item} />
        ))}
      </View>
    );
  }
  const { manager, load } = loadSample(definition);
  // Made once and not inside view(), because a new list of renderers would draw the whole form
  // again and spoil the expected counts.
  const renderers = [...standardRenderers, renderer(Sample, SampleView)];
  const view = () => (
    <FailedElementsContext
      value={(change) => {
        // Stands in for a state setter, which may be given a number or a function of the former
        // one.
        failed = typeof change === 'number' ? change : change(failed);
      }}
    >
      <FormRenderer
        form={manager.form as Sample}
        renderers={renderers}
        dispatch={(event) => {
          if (event.case === 'changeValue') manager.changeValue(event);
        }}
        fallback={() => <Text>This part is missing</Text>}
      />
    </FailedElementsContext>
  );
  const { rerender } = render(view());
  // Empties the record while reading it, so each call tells only what was drawn since the last.
  const takeDrawn = () => drawn.splice(0);
  const replace = (next: object) => {
    load(next);
    rerender(view());
  };
  return { manager, takeDrawn, replace, redraw: () => rerender(view()), failed: () => failed };
}

// With the value 1, "c" is hidden, as 1 > 5 is false. The press sets 9, which changes "a" itself,
// the text of "b" and the visibility of "c"; "root" and "d" stay untouched. Rendering the same
// form again draws nothing.
test('one change draws what depends on it, and nothing else', () => {
  const { takeDrawn, redraw } = show(
    sample('root', {
      items: [
        sample('a', { value: 1, text: 'is here' }),
        sample('b', { text: { expression: '"has " + @a.value!' } }),
        sample('c', { isVisible: { expression: '@a.value! > 5' } }),
        sample('d'),
      ],
    }),
  );
  expect(takeDrawn()).toEqual(['root', 'a', 'b', 'd']);
  fireEvent.click(screen.getByText('a is here'));
  expect(takeDrawn()).toEqual(['a', 'b', 'c']);
  expect(screen.queryByText('b has 9')).not.toBeNull();
  redraw();
  expect(takeDrawn()).toEqual([]);
});

test('an element that can not be drawn leaves the others, and is tried again when it has changed', async () => {
  const onError = vi.spyOn(ErrorObserver, 'onError').mockReturnValue();
  // React reports errors caught by a boundary on the console, which would clutter the output.
  vi.spyOn(console, 'error').mockReturnValue();
  const { manager, replace, failed } = show(
    sample('root', {
      items: [
        { '@name': 'validation', id: 'rule' },
        sample('a', { value: 0 }),
        sample('b', { text: { expression: 'toString(10 / @a.value!)' } }),
      ],
    }),
  );
  // Two parts fail for different reasons: "rule" has no renderer for its type, and "b" divides 10
  // by 0.
  expect(screen.getAllByText('This part is missing')).toHaveLength(2);
  expect(failed()).toBe(2);
  // The s flag lets the dots cross line breaks, which the renderer message contains.
  expect(onError.mock.calls.map(String)).toEqual([
    expect.stringMatching(/No renderer found.*Validation.*rule/s),
    'RangeError: Division by zero',
  ]);
  // Now 10 / 2 gives 5, and the change alone makes "b" try again.
  act(() => manager.changeValue({ elementId: 'a', value: 2 }));
  await screen.findByText('b 5');
  // The new form has an element of a drawable type under the same id "rule". "b" is gone, and its
  // failure has to leave the count with it.
  replace(sample('root', { items: [sample('rule', { text: 'is known now' })] }));
  await screen.findByText('rule is known now');
  expect(failed()).toBe(0);
});
