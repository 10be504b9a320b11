/** How a picture fills its box: whole, covering it, stretched, or whole without being enlarged. */
export type ImageFit = 'contain' | 'cover' | 'fill' | 'scaleDown';
