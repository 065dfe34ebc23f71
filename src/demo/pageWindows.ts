import { logFailure } from '@/api/failure';

type Open = typeof window.open;

/** Windows ask the network by themselves: those for pages of the demo get what it answers. */
export const openWith =
  (open: Open, isAnswered: (url: URL) => boolean): Open =>
  (address = '', target, features) => {
    const isPage = /^https?:/.test(String(address)) || String(address).startsWith('/');
    if (!isPage || !isAnswered(new URL(address, location.href))) {
      return open(address, target, features);
    }
    // Nobody could fill one that is opened without a way back.
    const opened = open('', target);
    if (opened) {
      showPage(opened, new Request(new URL(address, location.href))).catch((error) =>
        logFailure('The page could not be shown', error),
      );
    }
    return null;
  };

async function showPage(opened: Window, request: Request): Promise<void> {
  const answer = await fetch(request);
  const next = answer.headers.get('Location');
  if (next) return showPage(opened, new Request(new URL(next, request.url)));

  // The content policy lets in no style that stands in a page, and no scripts.
  const text = (await answer.text()).replace(/(<\/?)style\b/g, '$1template');
  const read = new DOMParser().parseFromString(text, 'text/html');
  const { document: page } = opened;
  page.title = read.title;
  page.adoptedStyleSheets = [...read.querySelectorAll('template')].map(({ content }) => {
    const sheet = new (opened as typeof globalThis.window).CSSStyleSheet();
    sheet.replaceSync(content.textContent ?? '');
    return sheet;
  });
  for (const script of read.querySelectorAll('script')) script.remove();
  page.body.replaceChildren(...page.importNode(read.body, true).childNodes);
  page.onsubmit = (event) => {
    event.preventDefault();
    const body = new FormData(event.target as HTMLFormElement);
    void showPage(opened, new Request(request.url, { method: 'POST', body }));
  };
}
