/** A flag as a round badge, 32 by 32. */
const badge = (flag: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32">
    <clipPath id="round"><circle cx="16" cy="16" r="16"/></clipPath>
    <g clip-path="url(#round)">${flag}</g>
    <circle cx="16" cy="16" r="15.5" fill="none" stroke="#383838" stroke-opacity="0.15"/>
  </svg>`;

const flags = {
  vi: badge(
    '<path fill="#DA251D" d="M0 0h32v32H0Z"/><path fill="#FFFF00" d="M16 7.5L18.1 13.7L24.6 13.7L19.3 17.6L21.3 23.8L16 20L10.7 23.8L12.7 17.6L7.4 13.7L13.9 13.7Z"/>',
  ),
  en: badge(
    '<path fill="#012169" d="M0 0h32v32H0Z"/><path stroke="#FFFFFF" stroke-width="6" d="M0 0l32 32M32 0 0 32"/><path stroke="#C8102E" stroke-width="2.5" d="M0 0l32 32M32 0 0 32"/><path stroke="#FFFFFF" stroke-width="10" d="M16 0v32M0 16h32"/><path stroke="#C8102E" stroke-width="6" d="M16 0v32M0 16h32"/>',
  ),
  id: badge('<path fill="#FFFFFF" d="M0 0h32v32H0Z"/><path fill="#CE1126" d="M0 0h32v16H0Z"/>'),
  hi: badge(
    '<path fill="#FFFFFF" d="M0 0h32v32H0Z"/><path fill="#FF9933" d="M0 0h32v10.500H0Z"/><path fill="#138808" d="M0 21.5h32V32H0Z"/><circle fill="none" stroke="#000080" stroke-width="1.5" cx="16" cy="16" r="3.8"/><circle fill="#000080" cx="16" cy="16" r="1"/>',
  ),
};

/** By the language's code. */
export const languagePictures = Object.fromEntries(
  Object.entries(flags).flatMap(([code, flag]) =>
    ['', 'flags/'].map((folder) => [`assets/svg/languages/${folder}${code}_icon.svg`, flag]),
  ),
);
