// The way of a card to its holder, and new cards in the place of others.
export { CardsDeliveryTrackingScreen } from './presentation/delivery/CardsDeliveryTrackingScreen.tsx';
export { CardOrderedScreen } from './presentation/orders/CardOrderedScreen.tsx';
export { CardOrderScreen } from './presentation/orders/CardOrderScreen.tsx';
export { PhysicalCardIssuanceScreen } from './presentation/orders/PhysicalCardIssuanceScreen.tsx';
