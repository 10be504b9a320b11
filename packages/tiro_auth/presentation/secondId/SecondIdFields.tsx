/*
 * Joins the choice of a second identifier's kind to the field for its value. Both work on the bloc
 * passed in: a choice and an edit are sent to it as events, and its state then draws the selected
 * option and the matching input. The caller owns the bloc and submits it.
 */
import { View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useL10n } from 'sarvo_l10n';
import {
  type SecondIdVerificationBloc,
  SecondIdVerificationEvent,
} from '../../application/secondId/SecondIdVerificationBloc.ts';
import type { TypedSecondId } from '../../domain/secondId/secondIdRules.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { SecondIdInput } from './SecondIdInput.tsx';
import { SecondIdOptions } from './SecondIdOptions.tsx';
import { secondIdLabels } from './secondIdLabels.ts';
import { useChosenField } from './useChosenField.ts';

/**
 * T and F are the success and failure types of the bloc. They are passed through untouched, so
 * sign-in and registration can share the fields.
 */
interface SecondIdFieldsProps<T, F> {
  readonly heading: string;
  readonly bloc: SecondIdVerificationBloc<T, F>;
  readonly kinds: readonly (TypedSecondId | 'none')[];
  /** How the choice between the kinds is drawn. */
  readonly Options?: typeof SecondIdOptions;
}

/** What customers prove themselves by: they choose its kind and give its value. */
export function SecondIdFields<T, F>(props: SecondIdFieldsProps<T, F>) {
  const { heading, bloc, kinds, Options = SecondIdOptions } = props;
  const state = useBloc(bloc);
  // The ref marks the view around the input, and showField is called on each choice to bring that
  // field to the customer's attention.
  const { field, showField } = useChosenField();
  return (
    <>
      <Options
        heading={heading}
        kinds={kinds}
        labels={secondIdLabels(useL10n(L10nTiroAuth))}
        selected={state.selectedId}
        onSelected={(kind) => {
          // The kind is selected first, so that showField deals with the field of the new kind.
          bloc.add(SecondIdVerificationEvent.select(kind));
          showField();
        }}
      />
      <View ref={field}>
        <SecondIdInput
          state={state}
          onChanged={(value) => bloc.add(SecondIdVerificationEvent.changeValue(value))}
        />
      </View>
    </>
  );
}
