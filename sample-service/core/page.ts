/*
 * Builds a small standalone HTML page, with its styles inline, around a title and ready-made
 * content. The html helper escapes the title, while content made with html goes in as markup.
 */
import { html, raw } from 'hono/html';

/**
 * Put in with raw, so nothing here is escaped. The filled look hangs on the autofocus attribute,
 * so the button that has it also stands out. Long words in lists may break anywhere to stay inside
 * the narrow box.
 */
const STYLE = `
  body { margin: 0; min-height: 100vh; display: grid; place-items: center; padding: 16px;
    box-sizing: border-box; background: #eef1f5; color: #1c2530; font: 15px/1.5 system-ui, sans-serif }
  main { width: 440px; max-width: 100%; padding: 32px; border-radius: 12px; background: #fff;
    box-sizing: border-box; box-shadow: 0 12px 40px #171e262e }
  h1 { margin: 0 0 8px; font-size: 22px }
  p { margin: 0 0 24px; color: #5b697a }
  ol { margin: 16px 0 24px; padding-left: 20px }
  li { margin: 8px 0; overflow-wrap: anywhere }
  label { display: grid; gap: 4px; margin: 16px 0; font-weight: 500 }
  input, select, button { box-sizing: border-box; width: 100%; height: 42px; padding: 0 12px;
    border: 1px solid #c4cdd7; border-radius: 6px; background: #fff; font: inherit }
  button { margin-top: 8px; font-weight: 500; cursor: pointer }
  button[autofocus] { border-color: #3d4b5c; background: #3d4b5c; color: #fff }`;

/** A page outside the application, as others would show it. The first answer has the focus. */
export const page = (title: string, content: ReturnType<typeof html>) => html`<!doctype html>
<html lang="en">
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <title>${title}</title>
  <style>${raw(STYLE)}</style>
  <main><h1>${title}</h1>${content}</main>
</html>`;
