/*
 * Answers with the texts of the language that the request's `Content-Language` header names, or
 * with 400 where that header is missing.
 */
import { Hono } from 'hono';
import type { SandboxEnv } from '../SandboxEnv.ts';

/** Texts that replace built-in ones, by language tag. */
const texts: Record<string, Record<string, string>> = { 'vi-VN': {}, 'en-VN': {} };

export const textService = new Hono<SandboxEnv>().get('/localizations/:application/:version', (c) => {
  const language = c.req.header('Content-Language');
  if (!language) return c.json({ message: 'Content-Language is missing' }, 400);
  // Even an empty record is truthy, so only a language without an entry gets 404.
  const found = texts[language];
  if (!found) return c.notFound();
  c.header('ETag', `"${language}-1"`);
  return c.json({ texts: found });
});
