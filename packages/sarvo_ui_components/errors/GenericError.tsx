/*
 * Draws the error page that stands in for a screen's content, and tells analytics that it was
 * seen. The words depend on whether the connection was lost, and the buttons come from the caller.
 * A further button leads to a report screen if the feature flag allows it, and goes away once a
 * report was sent.
 */
import { useState } from 'react';
import { screenType, useNavigator, useOnOpened } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';
import { InfoBody } from '../screens/InfoBody.tsx';
import { useErrorTracking } from './useErrorTracking.ts';
import { useFailureWords } from './useFailureWords.ts';

/**
 * Found by module and screen name; it takes no arguments and gives back a boolean.
 */
const ReportErrorScreenType = screenType<undefined, boolean>('TiroTracking', 'ReportErrorScreen');

interface GenericErrorProps {
  readonly title?: string | undefined;
  /** Without it there are no buttons at all. */
  readonly primaryButtonText?: string | undefined;
  readonly onPrimaryButtonPressed?: (() => void) | undefined;
  readonly secondaryButtonText?: string | undefined;
  readonly onSecondaryButtonPressed?: (() => void) | undefined;
  /** Names the failing screen in analytics. */
  readonly screenName: string;
}

/** Stands in for the content of a screen that failed to load. */
export function GenericError({ title, screenName, ...buttons }: GenericErrorProps) {
  const l10n = useL10n(L10nSarvoUiComponents);
  const words = useFailureWords();
  const navigator = useNavigator();
  const canReport = useFeatureFlag('tiro.enable_workflow_diagnostic_logs');
  // Lasts as long as this error is mounted, so a later failure offers the report again.
  const [hasReported, setHasReported] = useState(false);
  // Counted through the hook and not in the body, where each redraw would count once more.
  useOnOpened(useErrorTracking(screenName).trackView);

  const report = async () => {
    const isSent = await navigator.pushTyped(ReportErrorScreenType);
    // A report screen left without sending leaves the button in place.
    if (isSent) setHasReported(true);
  };
  // A title from the caller replaces only the title: offline, the subtitle still asks to check the
  // internet.
  return (
    <InfoBody
      image="star1"
      title={title ?? words.title}
      subtitle={words.subtitle}
      {...buttons}
      tertiaryButtonText={canReport && !hasReported ? l10n.reportProblem : undefined}
      onTertiaryButtonPressed={report}
    />
  );
}
