const tags = ['imageTile', 'imageDetail', 'imagePictogram', 'imageIcon', 'imageBlogPost'] as const;
/** What an image is made for. */
type Tag = (typeof tags)[number];

/** The image of a banner or blog post. Its address is known once the image service is asked for it. */
export interface BlogpostImage {
  readonly id?: string | undefined;
  readonly url?: string | undefined;
  readonly tags?: readonly Tag[] | undefined;
}
