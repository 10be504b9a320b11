import type { SarvoRoute } from 'sarvo_core';

export const cardsRoutes: readonly SarvoRoute[] = [];
