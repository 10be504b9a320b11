/*
 * Draws icons for message categories, help topics and contact channels, by looking up the whole id
 * in a table and putting the shape into the shared icon frame. Callers check an id with isTopic
 * first, as topicPicture has no answer for unknown ones.
 */
import { icon } from './icon.ts';

/**
 * Used for payment messages and for the repayment topic, so a change shows in both.
 */
const money = '<rect x="8" y="16" width="48" height="32" rx="4"/><circle cx="32" cy="32" r="8"/>';
/**
 * Shared in the same way by contract messages and the loan topic.
 */
const paper = '<path d="M16 8h22l10 10v38H16Z"/><path d="M24 28h16M24 36h16M24 44h9" fill="none"/>';

/**
 * Keys carry their group in front, which keeps equal names in different groups apart.
 */
const shapes = {
  'inboxMessageCategories-payment': money,
  'inboxMessageCategories-contract': paper,
  'inboxMessageCategories-promotion': '<path d="M8 30V10h20l28 28-20 20Z"/><circle cx="20" cy="22" r="4"/>',
  'faqSubCategories-repayment': money,
  'faqSubCategories-loan': paper,
  'faqSubCategories-card':
    '<rect x="8" y="14" width="48" height="36" rx="5"/><path d="M8 25h48M16 40h12" fill="none"/>',
  'faqSubCategories-account':
    '<circle cx="32" cy="22" r="11"/><path d="M11 54c2-12 10-17 21-17s19 5 21 17Z"/>',
  'faqSubCategories-safety':
    '<path d="M32 7l21 8v15c0 13-8 22-21 27C19 52 11 43 11 30V15Z"/><path d="M23 31l7 7 12-13" fill="none"/>',
  'communicationChannels-phone_channel':
    '<path d="M14 10h10l5 13-6 5c3 6 7 10 13 13l5-6 13 5v10c0 3-2 5-5 5C28 54 10 36 9 15c0-3 2-5 5-5Z"/>',
  'communicationChannels-email_channel':
    '<rect x="7" y="14" width="50" height="36" rx="4"/><path d="M9 18l23 18 23-18" fill="none"/>',
  'communicationChannels-zalo_channel':
    '<path d="M8 12h48v32H30L18 55V44H8Z"/><path d="M24 22h16L24 34h16" fill="none"/>',
  'communicationChannels-facebook_channel':
    '<circle cx="32" cy="32" r="24"/><path d="M40 20h-4c-3 0-5 2-5 5v31M24 33h14" fill="none"/>',
  'communicationChannels-website_channel':
    '<circle cx="32" cy="32" r="24"/><path d="M8 32h48M32 8c-15 15-15 33 0 48M32 8c15 15 15 33 0 48" fill="none"/>',
} as const;
type Topic = keyof typeof shapes;

/**
 * Narrows a plain string to Topic, and inherited names such as "toString" do not pass.
 */
export const isTopic = (id: string): id is Topic => Object.hasOwn(shapes, id);

/** In place of the icons of help topics, messages and ways to reach the lender. */
export const topicPicture = (topic: Topic): string => icon(shapes[topic]);
