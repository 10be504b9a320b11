import { Hono } from 'hono';
import type { SandboxEnv } from '../SandboxEnv.ts';
import { pdf } from '../selfcare/contracts/pdf.ts';

/** Stands for the documents on the lender's web site: each says its own name. */
export const siteDocuments = new Hono<SandboxEnv>().get('/pdf/:name', (c) =>
  c.body(pdf('Terms and conditions', c.req.param('name')), 200, { 'Content-Type': 'application/pdf' }),
);
