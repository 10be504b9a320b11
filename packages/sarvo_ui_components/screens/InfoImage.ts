/** The pictures of information screens, by path in this package. */
export const infoImages = {
  star1: 'assets/mascot/mascot_1star.svg',
  star2: 'assets/mascot/mascot_2star.svg',
  star3: 'assets/mascot/mascot_3star.svg',
  star4: 'assets/mascot/mascot_4star.svg',
  star5: 'assets/mascot/mascot_5star.svg',
  paymentOptionError: 'assets/svg/payment_option_error.svg',
  applicationRejected: 'assets/svg/application_rejected.svg',
  cheer: 'assets/mascot/mascot_cheer.svg',
} as const;

export type InfoImage = keyof typeof infoImages;
