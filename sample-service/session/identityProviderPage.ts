import { html } from 'hono/html';
import { page } from '../core/page';

/** Plays the company that knows the person: one press instead of a password. */
export const askPage = (name: string) =>
  page(
    'Brandt Networks',
    html`<p>Tarvex Pro wants to know who you are.</p>
      <form method="post">
        <button name="answer" value="accept" autofocus>Continue as ${name}</button>
        <button name="answer" value="refuse">Cancel</button>
      </form>`,
  );

export const donePage = (isAccepted: boolean) =>
  page(
    isAccepted ? 'You are signed in' : 'You are not signed in',
    html`<p>Close this window and go back to Tarvex Pro.</p>`,
  );
