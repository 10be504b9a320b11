/*
 * Declares the form elements that only messages use and gathers them in one list. Each class gets
 * its type name and the kinds of its properties from the call that it extends, so its body stays
 * empty.
 */
import { boolean, dateTime, element, optional, settable, text } from 'dynamic_forms';

// What only messages are made of.
export class FormHeaderTitle extends element('formHeaderTitle', {
  author: text,
  date: optional(dateTime),
  title: text,
}) {}

export class FormAuthor extends element('formAuthor', { avatarUrl: text, name: text, titleAssetId: text }) {}

export class FormImage extends element('formImage', { title: text, url: text }) {}

/** Markdown. */
export class FormText extends element('formText', { value: text }) {}

export class FormVideoPlayer extends element('formVideoPlayer', {
  autoplay: boolean,
  description: text,
  mute: boolean,
  title: text,
  url: text,
}) {}

export class RedirectToBrowserButton extends element('redirectToBrowserButton', {
  label: text,
  url: text,
  value: settable(boolean),
}) {}

/**
 * A new element has to be added here too, or whoever takes this list does not get it.
 */
export const messageElements = [
  FormHeaderTitle,
  FormAuthor,
  FormImage,
  FormText,
  FormVideoPlayer,
  RedirectToBrowserButton,
];
