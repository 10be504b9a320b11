import type { Observable } from 'rxjs';

/** The links that the platform opens the app with. In the browser that is the address. */
export interface IPlatformLinks {
  /** The one that started the app. */
  getInitialLink(): Promise<string | undefined>;
  readonly received: Observable<string>;
}
