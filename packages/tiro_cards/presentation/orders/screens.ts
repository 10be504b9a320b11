// The way of a card to its holder, and new cards in the place of others.
export { CardsDeliveryTrackingScreen } from '../delivery/CardsDeliveryTrackingScreen.tsx';
export { CardOrderedScreen } from './CardOrderedScreen.tsx';
export { CardOrderScreen } from './CardOrderScreen.tsx';
export { PhysicalCardIssuanceScreen } from './PhysicalCardIssuanceScreen.tsx';
