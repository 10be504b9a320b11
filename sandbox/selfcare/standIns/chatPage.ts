/*
 * Serves a small chat page whose talk runs wholly in the browser, plus the picture of its mascot.
 * The texts come from the "styles" query parameter as JSON and are written into the markup and the
 * script. The first message sent is kept in localStorage as the name, and later ones are repeated.
 * A stored name brings the greeting at once on the next visit.
 */
import { Hono } from 'hono';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { coverPicture } from './coverPicture.ts';
import { escaped, page } from './page.ts';

/**
 * Each text may be left out and is then shown as an empty string.
 */
interface ChatStyles {
  readonly customerWelcomeText?: string;
  readonly customerButtonText?: string;
  readonly sendMessagePlaceholder?: string;
}

/** Stands in for the live chat's page: it greets whoever gives a name, and repeats what they write. */
export const chatPage = new Hono<SandboxEnv>()
  .get('/chat', (c) => {
    const { botcode, styles = '{}' } = c.req.query();
    if (!botcode) return c.notFound();
    // Text that is not JSON throws here, before any page is made.
    const texts: ChatStyles = JSON.parse(styles);
    const { customerWelcomeText = '', customerButtonText = '', sendMessagePlaceholder = '' } = texts;
    const placeholder = JSON.stringify(sendMessagePlaceholder).replaceAll('<', '\\u003c');
    return c.html(
      page(
        'Tiro',
        `<div id="chat"></div><form><input placeholder="${escaped(customerWelcomeText)}" required style="font:inherit;width:100%;padding:12px;box-sizing:border-box"><button>${escaped(customerButtonText)}</button></form>
  <p><a href="https://www.tiro.example/help" target="_blank">tiro.example</a></p>
  <script>
    const [chat, form] = [document.querySelector('#chat'), document.querySelector('form')];
    const say = (text) => chat.append(Object.assign(document.createElement('p'), { textContent: text }));
    let name = localStorage.getItem('name');
    const greet = () => { say('Xin chào ' + name + '!'); form.elements[0].placeholder = ${placeholder}; };
    if (name) greet();
    form.onsubmit = (event) => {
      event.preventDefault();
      const text = form.elements[0].value;
      form.reset();
      if (name) { say(text); say('Tiro: ' + text); } else { localStorage.setItem('name', name = text); greet(); }
    };
  </script>`,
      ),
    );
  })
  .get('/mascot.png', (c) =>
    c.body(coverPicture('post-gift') ?? '', 200, { 'Content-Type': 'image/svg+xml' }),
  );
