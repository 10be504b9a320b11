/**
 * The platforms by which the code tells devices apart; browsers are `web`.
 */
export type KubOs = 'android' | 'ios' | 'macos' | 'windows' | 'linux' | 'fuchsia' | 'web' | 'unknown';
