import { type SarvoRoute, type ServiceLocator, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { CardsScreens } from './domain/screens.ts';

const register = async () => (await import('./registerCards.ts')).registerCards;
/** The cards of a contract that was only just signed are waited for. */
const registerWithContracts = async () => {
  const [registerCards, { registerProducts }] = await Promise.all([
    register(),
    import('tiro_self_service_core/wait'),
  ]);
  return (locator: ServiceLocator) => {
    registerProducts(locator);
    registerCards(locator);
  };
};
const management = () => import('./management.ts');

export const cardsRoutes: readonly SarvoRoute[] = [
  screenRoute(
    Screens.CardsManagementScreen,
    {
      register: registerWithContracts,
      routeName: 'cards/management',
      bussinesRouteName: 'credit_card_manage_card',
    },
    async () => (await management()).CardsManagementScreen,
  ),
  screenRoute(
    CardsScreens.CardBlockedDeadEndScreen,
    { register, routeName: 'cards/blocked', bussinesRouteName: 'credit_card_blocked' },
    async () => (await management()).CardBlockedDeadEndScreen,
  ),
  screenRoute(
    CardsScreens.ECommerceSuccessfullyResultScreen,
    {
      register,
      routeName: 'cards/ecommerce_successfully_result',
      bussinesRouteName: 'credit_card_ecommerce_success',
    },
    async () => (await management()).ECommerceSuccessfullyResultScreen,
  ),
];
