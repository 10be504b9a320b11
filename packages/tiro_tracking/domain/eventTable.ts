import type { AnalyticsEvent, SarvoEvent } from 'sarvo_shared_core';

type Action = 'view' | 'click' | 'enter' | 'delete' | 'edit' | 'select' | 'search' | 'swipe' | 'check';

/** A label alone is that of a click. */
type Row = string | readonly [action: Action, label: string];
/** For events that several rows share: each has a name of its own. */
type NamedRow = readonly [action: Action, label: string, event: SarvoEvent];

type Categories<C> = {
  readonly [K in keyof C]: { readonly [N in keyof C[K]]: N extends SarvoEvent ? Row : NamedRow };
};
type NameIn<C> = { [K in keyof C]: keyof C[K] }[keyof C] & string;

interface EventOptions {
  /** What each event says of the customer: whether they are signed in, and whether the lender knows them. */
  readonly tells?: readonly ('cd_signon_status' | 'Prop_user_type')[];
  /** The events belong to the journey that `GlobalTrackingProperties` name, not to the app at large. */
  readonly isOfJourney?: boolean;
}

export interface EventTable<E extends string> extends EventOptions {
  readonly events: Readonly<
    Record<E, Required<Pick<AnalyticsEvent, 'category' | 'action' | 'label' | 'event'>>>
  >;
}

/** The names in a table: `EventOf<typeof cardEvents>`. */
export type EventOf<T> = T extends EventTable<infer E> ? E : never;

/**
 * What a package tells analytics, by category. Gaps in a category or label, such as "{bank}", are filled by
 * who tracks the event; an empty one goes together with the "_" before it.
 */
export function eventTable<const C extends Categories<C>>(
  categories: C,
  options: EventOptions = {},
): EventTable<NameIn<C>> {
  const events = Object.entries<Readonly<Record<string, Row | NamedRow>>>(categories).flatMap(
    ([category, rows]) =>
      Object.entries(rows).map(([name, row]) => {
        const [action, label, event = name] = typeof row === 'string' ? ['click', row] : row;
        return [name, { category, action, label, event }];
      }),
  );
  return { ...options, events: Object.fromEntries(events) };
}
