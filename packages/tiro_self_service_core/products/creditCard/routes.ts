import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { SelfServiceScreens } from '../../domain/screens.ts';
import { register } from '../register.ts';

const screens = () => import('./screens.tsx');
const statements = () => import('../../statements/screens.tsx');

export const creditCardRoutes = (module: string): readonly SarvoRoute[] => [
  screenRoute(
    SelfServiceScreens.CreditCardInstallmentScheduleScreen,
    { module, register, routeName: 'CreditCardInstallmentScheduleScreen' },
    async () => (await screens()).scheduleScreen,
  ),
  screenRoute(
    SelfServiceScreens.CreditCardInstallmentScheduleDetailScreen,
    { module, register, routeName: 'CreditCardInstallmentScheduleDetailScreen' },
    async () => (await screens()).installmentScreen,
  ),
  screenRoute(
    Screens.CreditCardStatementsScreen,
    { module, register, routeName: 'CreditCardStatementsScreen' },
    async () => (await statements()).statementScreens('creditCard').list,
  ),
  screenRoute(
    SelfServiceScreens.CreditCardStatementsDetailScreen,
    { module, register, routeName: 'CreditCardStatementsDetailScreen' },
    async () => (await statements()).statementScreens('creditCard').document,
  ),
  screenRoute(
    SelfServiceScreens.CreditCardBillAndStatementsScreen,
    { module, register, routeName: 'credit_card_bill_and_statements' },
    async () => (await statements()).billScreens('creditCard').list,
  ),
  screenRoute(
    SelfServiceScreens.CreditCardBillAndStatementsDetailScreen,
    { module, register, routeName: 'credit_card_bill_and_statements_detail' },
    async () => (await statements()).billScreens('creditCard').detail,
  ),
  screenRoute(
    SelfServiceScreens.CreditCardBillAndStatementsDetailDocumentScreen,
    { module, register, routeName: 'credit_card_bill_and_statements_detail_document' },
    async () => (await statements()).billScreens('creditCard').document,
  ),
];
