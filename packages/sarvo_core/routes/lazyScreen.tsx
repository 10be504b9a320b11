import { type ComponentType, type ReactNode, useContext, useEffect, useState } from 'react';
import { waitAtMost } from 'sarvo_bloc';
import { Messages } from 'sarvo_l10n';
import { LateCode } from '../errors/isMissingCode.ts';
import type { ServiceLocator } from '../locator/ServiceLocator.ts';
import type { SarvoNavigator } from '../navigator/SarvoNavigator.ts';
import { useBlank } from '../navigator/useBlank.ts';
import { EntryContext } from '../navigator/useEntry.ts';
import { SarvoCore } from '../SarvoCore.ts';
import { isCodeComing } from './codeLoader';
import type { SarvoRoute, ScreenArguments } from './SarvoRoute.ts';
import { seekNewVersion } from './useNewVersion.ts';
import { WaitingPage } from './WaitingPage.tsx';

/** After it, customers are asked whether to wait on, unless the code is slow and comes. */
const longestWait = 20_000;

type LoadScreen = () => Promise<(properties: never) => ReactNode>;
/** Brings what registers the dependencies that screens share. It is called for each of them, and does so once. */
export type LoadRegistration = () => Promise<(locator: ServiceLocator) => void>;

/** For a screen whose code and texts load when it is first opened, or before by `prepare`. */
export function lazyScreen(
  load: LoadScreen,
  register?: LoadRegistration,
): Pick<SarvoRoute, 'child' | 'prepare'> {
  const file = new ScreenFile(load, register);
  return {
    child: (screenArguments) => <LazyScreen file={file} screenArguments={screenArguments} />,
    prepare: () => file.fetch(),
  };
}

class ScreenFile {
  readonly #load: LoadScreen;
  readonly #loadRegistration: LoadRegistration | undefined;
  Screen: ComponentType<ScreenArguments> | undefined;
  #isLate = false;

  constructor(load: LoadScreen, register: LoadRegistration | undefined) {
    this.#load = load;
    this.#loadRegistration = register;
  }

  async fetch(): Promise<ComponentType<ScreenArguments>> {
    const [screen, register] = await Promise.all([this.#load(), this.#loadRegistration?.()]);
    await Messages.ready();
    register?.(SarvoCore.I.di);
    const Screen = screen as ComponentType<ScreenArguments>;
    this.Screen = Screen;
    return Screen;
  }

  async open(navigator: SarvoNavigator | undefined): Promise<ComponentType<ScreenArguments>> {
    try {
      const arrival = painted().then(() => this.fetch());
      let Screen: ComponentType<ScreenArguments> | undefined;
      do Screen = await waitAtMost(longestWait, arrival);
      while (!Screen && isCodeComing());
      if (Screen) return Screen;
      const isStuck = this.#isLate;
      this.#isLate = true;
      throw new LateCode(arrival, isStuck);
    } catch (error) {
      await seekNewVersion(error, navigator);
      throw error;
    }
  }
}

interface LazyScreenProps {
  readonly file: ScreenFile;
  readonly screenArguments: ScreenArguments | undefined;
}

function LazyScreen({ file, screenArguments }: LazyScreenProps) {
  const [Screen, setScreen] = useState(() => file.Screen);
  const navigator = useContext(EntryContext)?.navigator;
  useBlank(!Screen);

  useEffect(() => {
    if (Screen) return;
    file.open(navigator).then(
      (loaded) => setScreen(() => loaded),
      (error: unknown) =>
        setScreen(() => {
          throw error; // For the boundary above, as any other while drawing.
        }),
    );
  }, [file, Screen, navigator]);

  if (Screen) return <Screen {...screenArguments} />;
  return <WaitingPage />;
}

/** Once the customer sees that their tap has done something. A window that nobody sees is never drawn. */
const painted = () =>
  new Promise((resolve) => {
    requestAnimationFrame(() => requestAnimationFrame(resolve));
    setTimeout(resolve, 100);
  });
