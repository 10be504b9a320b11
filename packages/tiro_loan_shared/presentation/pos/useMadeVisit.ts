import { asText } from 'kub_storage';
import { useEffect, useEffectEvent } from 'react';
import { useDependency, useIsOnTop } from 'sarvo_core';
import { BegunStoreToken } from 'sarvo_shared';
import { type DateTime, epochMilliseconds, parseDateTime } from 'sarvo_shared_core';

interface MadeVisit {
  readonly shopCode: string;
  readonly shopInfo: string;
  /** None where the customer comes when it suits them. */
  readonly dateTime: DateTime | undefined;
}

/** With which an application has gone on since the app was opened: the lender may ask for another. */
const taken = new Set<string>();

interface Application {
  readonly applicationCode: string;
  /** The shop that the lender knows of. Where he asks again, the customer wants another. */
  readonly selectedPos: string;
}

/**
 * An application goes on with the visit that was made for it: as soon as its screen is in front, since a link may have
 * led away before the shop had answered, or when the returned function is called.
 */
export function useMadeVisit(
  { applicationCode, selectedPos }: Application,
  goOn: (visit: MadeVisit) => void,
) {
  const store = useDependency(BegunStoreToken);
  const isOnTop = useIsOnTop();
  const take = async (isThere?: () => boolean) => {
    const made = await store.find(
      ({ kind, subject, end }) => kind === 'appointment' && subject === applicationCode && end === 'done',
    );
    if (!made || taken.has(made.mark)) return;
    const { shopCode, shopInfo, time } = made.details;
    const dateTime = time === undefined ? undefined : parseDateTime(asText(time));
    // One that was found later may be over. What the shop has just registered counts, whatever the time.
    const isOver = dateTime !== undefined && epochMilliseconds(dateTime) < Date.now();
    if (isThere && (!isThere() || shopCode === selectedPos || isOver)) return;
    taken.add(made.mark);
    goOn({ shopCode: asText(shopCode), shopInfo: asText(shopInfo), dateTime });
  };
  const onTop = useEffectEvent(take);
  useEffect(() => {
    if (!isOnTop) return;
    let isThere = true;
    void onTop(() => isThere);
    return () => {
      isThere = false;
    };
  }, [isOnTop]);
  return () => void take();
}
