/** Phones have the fonts built in: app.json names them. */
export function installFonts(): void {}
