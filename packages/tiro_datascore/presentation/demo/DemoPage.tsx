import type { Result } from 'neverthrow';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { PrimaryButton, SarvoText, spacing } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';

export interface DemoStep {
  readonly title: string;
  /** Gives what is shown below the button. */
  readonly run: () => Promise<string>;
}

/** Each step is run by hand, and shows what came of it. */
export function DemoPage({ title, steps }: { readonly title: string; readonly steps: readonly DemoStep[] }) {
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={title} />}
      body={
        <StickyFooterShadow
          content={
            <View style={{ gap: spacing.m, padding: spacing.m }}>
              {steps.map((step) => (
                <Step key={step.title} {...step} />
              ))}
            </View>
          }
        />
      }
    />
  );
}

function Step({ title, run }: DemoStep): ReactNode {
  const [result, setResult] = useState('');
  const press = () => void run().then(setResult, (error) => setResult(String(error)));
  return (
    <>
      <PrimaryButton text={title} onPressed={press} />
      <SarvoText.body2>{result.slice(0, longestResult)}</SarvoText.body2>
    </>
  );
}

const longestResult = 350;

/** For steps: what failed is shown in place of a result. */
export function successOf<T>(result: Result<T, unknown>): T {
  if (result.isErr()) throw result.error;
  return result.value;
}
