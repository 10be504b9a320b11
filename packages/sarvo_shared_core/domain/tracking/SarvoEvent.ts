/** Names one thing that a customer saw or did. Each analytics channel takes the ones that its market lists for it. */
export type SarvoEvent = keyof typeof import('./sarvoEvents.json');
