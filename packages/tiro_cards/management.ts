// A customer's cards, and what is done with them at once.
export { CardsManagementScreen } from './presentation/management/CardsManagementScreen.tsx';
export { CardBlockedDeadEndScreen } from './presentation/results/CardBlockedDeadEndScreen.tsx';
export { ECommerceSuccessfullyResultScreen } from './presentation/results/ECommerceSuccessfullyResultScreen.tsx';
