/*
 * Serves a sample video, a PDF about card limits and an HTML page that plays the video.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { Hono } from 'hono';
import type { SandboxEnv } from '../SandboxEnv.ts';
import { pdf } from '../selfcare/contracts/pdf.ts';

/**
 * Resolved from this module's own directory, so the server can be started from anywhere.
 */
const sample = join(import.meta.dirname, 'sample.webm');

/** Plays the same three seconds for every video, with the options that the real player takes. */
export const mediaRoutes = new Hono<SandboxEnv>()
  .get(
    '/sample.webm',
    async () => new Response(await readFile(sample), { headers: { 'Content-Type': 'video/webm' } }),
  )
  .get('/card-limits.pdf', (c) =>
    c.body(pdf('Card transaction limits', 'A payment: 20,000,000 VND', 'A day: 50,000,000 VND'), 200, {
      'Content-Type': 'application/pdf',
    }),
  )
  .get('/player/:id', (c) => {
    const options = { autoplay: 'autoplay', mute: 'muted', loop: 'loop' };
    // Only the value "1" switches an option on, and an empty array drops the others:
    // ?autoplay=1&mute=1&loop=0 gives "autoplay muted". The identifier in the path does not change
    // the page.
    const attributes = Object.entries(options).flatMap(([name, attribute]) =>
      c.req.query(name) === '1' ? attribute : [],
    );
    return c.html(
      `<!doctype html><html lang="vi"><meta name="viewport" content="width=device-width"><title>Video</title>
      <body style="margin:0;background:#000">
      <video src="/media/sample.webm" controls playsinline ${attributes.join(' ')} style="width:100%;height:100vh"></video>`,
    );
  });
