/*
 * Shows a part of the application as one tappable item with a picture, or opens its screen at once
 * when the customer is being led through the steps. A `DirectFlowContext` with a value selects the
 * second way. Errors of the element mark the item and register its place for the error guide.
 */
import { use } from 'react';
import { View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { StepItem, useErrorPlace } from 'sarvo_ui';
import { L10nTiroLoanShared } from '../l10n/L10nTiroLoanShared.ts';
import { DirectFlowContext } from './DirectFlow.ts';
import { OpenStep } from './OpenStep.tsx';
import type { SectionProps } from './SectionProps.ts';
import { useElementErrors } from './useElementErrors.ts';

interface PictureSectionProps extends SectionProps {
  /** Path in `imagePackage`: "assets/svg/selfie.svg". */
  readonly image: string;
  readonly imagePackage: string;
  /** What the customer entered, or what to enter. */
  readonly description: string;
  readonly testID?: string;
}

/** A part of the application that is one picture and a line, such as the identity card. */
export function PictureSection(props: PictureSectionProps) {
  // `texts` keeps `title`, `image` and `imagePackage`, which go to `StepItem` unchanged.
  const { element, onOpen, description, testID, ...texts } = props;
  const l10n = useL10n(L10nTiroLoanShared);
  const flow = use(DirectFlowContext);
  const errors = Object.values(useElementErrors(element));
  // Marks the item even if the part isn't completed; the messages replace the description only
  // once it is.
  const isRefused = errors.length > 0;
  const place = useErrorPlace(isRefused);
  // Returns only after the hooks above, which have to run in the same order each time. The key
  // gives another element a fresh `OpenStep`.
  if (flow) return <OpenStep key={element.id} flow={flow} onOpen={onOpen} />;
  return (
    <View {...place} testID={testID}>
      <StepItem
        {...texts}
        description={element.isCompleted && isRefused ? errors.join('\n') : description}
        id={element.id ?? ''}
        isCompleted={element.isCompleted}
        hasError={isRefused}
        actionText={l10n.addDetails}
        completedActionText={l10n.edit}
        onTap={() => void onOpen()}
        showAction
        hasBorder
        isCardTappable
      />
    </View>
  );
}
