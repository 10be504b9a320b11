import { useContext } from 'react';
import { isMissingCode } from '../errors/isMissingCode.ts';
import type { SarvoNavigator } from '../navigator/SarvoNavigator.ts';
import { EntryContext } from '../navigator/useEntry.ts';
import { mayStartAnew } from './changesUnderWay.ts';
import { openNewVersion } from './reloadPage';

/** Where code is missing, its host may have a newer version by now, without the files of this one. */
export async function seekNewVersion(error: unknown, navigator: SarvoNavigator | undefined): Promise<void> {
  if (navigator && isMissingCode(error)) await openNewVersion(() => mayStartAnew(navigator));
}

/** The same for a part of a screen, once the customer has asked for it again. */
export function useNewVersion(): (error: unknown) => Promise<void> {
  const navigator = useContext(EntryContext)?.navigator;
  return (error) => seekNewVersion(error, navigator);
}
