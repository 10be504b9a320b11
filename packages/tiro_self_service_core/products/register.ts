/** What all screens about products share, for their routes. */
export const register = async () => (await import('../registerProducts.ts')).registerProducts;
