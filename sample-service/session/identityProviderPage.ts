const STYLE = `
  body { margin: 0; min-height: 100vh; display: grid; place-items: center; padding: 16px;
    box-sizing: border-box; background: #eef1f5; color: #1c2530; font: 15px/1.5 system-ui, sans-serif }
  main { width: 360px; max-width: 100%; padding: 32px; border-radius: 12px; background: #fff;
    box-sizing: border-box; box-shadow: 0 12px 40px #171e262e }
  h1 { margin: 0 0 8px; font-size: 22px }
  p { margin: 0 0 24px; color: #5b697a }
  button { width: 100%; height: 42px; margin-top: 8px; border: 1px solid #c4cdd7; border-radius: 6px;
    background: #fff; font: inherit; font-weight: 500; cursor: pointer }
  button[value="accept"] { border-color: #3d4b5c; background: #3d4b5c; color: #fff }`;

const asText = (text: string) =>
  text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);

const page = (title: string, content: string) => `<!doctype html>
<html lang="en">
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <title>${title}</title>
  <style>${STYLE}</style>
  <main><h1>${title}</h1>${content}</main>
</html>`;

/** Plays the company that knows the person: one press instead of a password. */
export const askPage = (name: string) =>
  page(
    'Brandt Networks',
    `<p>Tarvex Pro wants to know who you are.</p>
    <form method="post">
      <button name="answer" value="accept" autofocus>Continue as ${asText(name)}</button>
      <button name="answer" value="refuse">Cancel</button>
    </form>`,
  );

export const donePage = (isAccepted: boolean) =>
  page(
    isAccepted ? 'You are signed in' : 'You are not signed in',
    '<p>Close this window and go back to Tarvex Pro.</p>',
  );
