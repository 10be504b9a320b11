/** What this package sells. Each is introduced to a customer once; what the device stores names them so. */
export type Purchase = 'qr' | 'ebill' | 'eload';
