// A customer's cards, and what is done with them at once.

export { CardBlockedDeadEndScreen } from '../results/CardBlockedDeadEndScreen.tsx';
export { ECommerceSuccessfullyResultScreen } from '../results/ECommerceSuccessfullyResultScreen.tsx';
export { CardsManagementScreen } from './CardsManagementScreen.tsx';
