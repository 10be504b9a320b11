/*
 * Turns the HTTP calls for one-time codes into calls of `sendCode` and `checkCode`, which keep the
 * limits, expiry and attempts in the caller's world.
 */
import { Hono } from 'hono';
import { OtpRequestType } from 'mobilecommonapi';
import { readBody, refusal } from '../replies.ts';
import type { SandboxEnv } from '../SandboxEnv.ts';
import { oneOf, orNull, text } from '../shapes.ts';
import { checkCode, sendCode } from './oneTimeCodes.ts';

export const codeService = new Hono<SandboxEnv>()
  .post('/common/otp/v2/generate', async (c) => {
    const { recipient, recipientType, otpType } = await readBody(c, {
      recipient: text,
      recipientType: oneOf(['sessionId', 'phoneNumber', 'email']),
      otpType: oneOf(OtpRequestType.values),
    });
    // A session id stands for the phone number that `prepareCode` stored under it, so that the
    // caller need not know it; an id that was never prepared ends in 404. Other recipients go on
    // as typed, and `sendCode` refuses those of a wrong form.
    const address = recipientType === 'sessionId' ? c.var.world.codes.prepared.get(recipient) : recipient;
    if (!address) throw refusal(404);
    return c.json(sendCode(c.var.world, address, otpType));
  })
  .post('/common/otp/v2/generate-with-evaluate', async (c) => {
    const { recipient, processType } = await readBody(c, {
      recipient: text,
      processType: oneOf(['RISK_BASED_PRICING']),
    });
    return c.json(sendCode(c.var.world, recipient, processType));
  })
  .post('/common/otp/v2/validate', async (c) => {
    const { sessionId, code } = await readBody(c, { sessionId: text, code: text, secret: orNull(text) });
    return c.json(checkCode(c.var.world, sessionId, code));
  });
