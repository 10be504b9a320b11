export { PromotionDetailScreen } from './PromotionDetailScreen.tsx';
export { PromotionsScreen } from './PromotionsScreen.tsx';
