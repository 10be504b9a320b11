import { Hono } from 'hono';
import type { SandboxEnv } from '../SandboxEnv.ts';
import { pdf } from '../selfcare/contracts/pdf.ts';

/** Stands for the lender's web site: each document says its own name. */
export const siteDocuments = new Hono<SandboxEnv>()
  .get('/pdf/:name', (c) =>
    c.body(pdf('Terms and conditions', c.req.param('name')), 200, { 'Content-Type': 'application/pdf' }),
  )
  .get('/video/:name', (c) => c.redirect('/media/sample.webm'))
  .get('/points-tips', (c) =>
    c.html('<!doctype html><html lang="en"><title>Points</title><h1>How to earn points</h1>'),
  );
