import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { Alert, NetworkSvgImage, OptionItem, spacing, WrapGrid } from 'sarvo_ui';
import type { Choice } from '../../domain/profile/choice.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { ShimmerContainer } from '../shared/ShimmerContainer.tsx';
import type { StepText } from './loanStep.tsx';
import { Prompt } from './Prompt.tsx';

/** The texts of a kind of answers, for those that come without one. */
type Texts<T extends string> = Readonly<Record<T, StepText | undefined>>;

interface ChoicesProps<T extends string> {
  readonly prompt: string;
  readonly choices: readonly Choice<T>[];
  readonly texts: Texts<T>;
  readonly selected: T | undefined;
  /** What the back-end refused. */
  readonly error: string | undefined;
  readonly onSelected: (type: T) => void;
}

/** The answers that the back-end offers, as pictures. */
export function Choices<T extends string>(props: ChoicesProps<T>) {
  const { prompt, choices, texts, selected, error, onSelected } = props;
  useL10n(L10nTiroLoanOriginationUnified);
  return (
    <>
      <Prompt>{prompt}</Prompt>
      {/* Under so many pictures nobody would see it. */}
      {error && <Alert type="error" text={error} hasPadding allCornersRounded />}
      <View role="radiogroup" aria-label={prompt} style={styles.choices}>
        <WrapGrid>
          {choices.map((choice, index) => {
            const { id, imageUrl, selectionItemType: type } = choice;
            return (
              <OptionItem
                key={id ?? index}
                itemKey={`__item-${id ?? type}__`}
                label={labelOf(choice, texts)}
                image={
                  <NetworkSvgImage
                    key={imageUrl}
                    uri={imageUrl}
                    width={56}
                    height={56}
                    fit="contain"
                    placeholder={<ShimmerContainer />}
                  />
                }
                isSelected={type !== undefined && type === selected}
                onTap={() => {
                  if (type !== undefined) onSelected(type);
                }}
              />
            );
          })}
        </WrapGrid>
      </View>
    </>
  );
}

const labelOf = <T extends string>(choice: Choice<T>, texts: Texts<T>) =>
  choice.text?.asLocalizedString() || textOf(choice.selectionItemType, texts);

function textOf<T extends string>(type: T | undefined, texts: Texts<T>): string {
  const key = type && texts[type];
  return key ? L10nTiroLoanOriginationUnified[key] : '';
}

/** The chosen answer in words. */
export function selectedText<T extends string>(
  choices: readonly Choice<T>[],
  selected: T | undefined,
  texts: Texts<T>,
): string {
  const choice = selected && choices.find(({ selectionItemType }) => selectionItemType === selected);
  return choice ? labelOf(choice, texts) : textOf(selected, texts);
}

const styles = StyleSheet.create({ choices: { paddingBottom: spacing.m } });
