/*
 * Registers this package's pictures when it is imported and exports nothing, so a screen imports
 * it for the effect alone. The keys must match the asset names that screens pass.
 */
import { mascot, picture, registerPictures } from 'sarvo_ui';

registerPictures('tiro_content', {
  'assets/help_center_bg.svg': mascot({ arms: 'up' }),
  'assets/help_center.svg': mascot({ holding: 'chat' }),
  'assets/faq_search_proposal.svg': mascot({ holding: 'search' }),
  'assets/faq_search_empty.svg': mascot({ mood: 'sad', holding: 'search' }),
  'assets/coupons.svg': picture('tag', { hasGround: true }),
  'assets/handshake.svg': mascot({ mood: 'happy', arms: 'forward' }),
  'assets/no_documents.svg': mascot({ holding: 'document' }),
  'assets/link.svg': picture('globe', { hasGround: true }),
});
