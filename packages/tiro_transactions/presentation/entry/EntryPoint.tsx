import { useEntry, useOnOpened, useSarvoCore } from 'sarvo_core';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { ProgressContainer, SarvoScaffold } from 'sarvo_ui_components';
import { signInEntry } from 'tiro_auth';
import type { Purchase } from '../../domain/Purchase.ts';
import { IntroductionsToken } from '../../infrastructure/Introductions.ts';

interface EntryPointProps {
  readonly purchase: Purchase;
  /** Puts the next screen in place of this one. */
  readonly onEnter: (isVisited: boolean) => void;
}

/** Stands for a moment until it is known where the customer goes: guests sign in first. */
export function EntryPoint({ purchase, onEnter }: EntryPointProps) {
  const core = useSarvoCore();
  const { entry } = useEntry();
  useOnOpened(async () => {
    const { di, navigator } = core;
    const [isGuest, isVisited] = await Promise.all([
      di.get(ICurrentUserRepository).isCurrentUserAnonymous(),
      di.get(IntroductionsToken).isVisited(purchase),
    ]);
    if (!navigator.stack.entries.includes(entry)) return;
    if (isGuest) void navigator.pushReplacementTyped(signInEntry(core), { entry });
    else onEnter(isVisited);
  });
  return (
    <SarvoScaffold
      body={
        <ProgressContainer isLoading keepContentVisible={false}>
          {null}
        </ProgressContainer>
      }
    />
  );
}
