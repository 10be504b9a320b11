/** The bundler's number for a font file. */
declare module '*.woff2' {
  const file: number;
  export default file;
}
