/** What stands in for the pages of other firms looks like this. */
export const page = (title: string, body: string) =>
  `<!doctype html><html lang="vi"><meta name="viewport" content="width=device-width"><title>${title}</title>
  <style>body{font:18px system-ui;max-width:360px;margin:48px auto;padding:0 24px;text-align:center}
  button{font:inherit;width:100%;padding:12px;margin:6px 0;border:1px solid #ccc;border-radius:24px;background:#fff}
  button:first-of-type{background:#0a5fc2;color:#fff}</style><h1>${title}</h1>${body}`;

export const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);
