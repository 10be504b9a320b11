import type { SarvoRoute } from 'sarvo_core';

export const loanOriginationRoutes: readonly SarvoRoute[] = [];
