export { promotionDetailScreen } from './PromotionDetailScreen.tsx';
export { promotionsScreen } from './PromotionsScreen.tsx';
