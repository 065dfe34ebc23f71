import { externalBrowser } from './externalBrowser';

/** Links to other web sites open outside of the application, as each platform allows. */
export function openLinksOutside(page: Document): void {
  const open = (event: MouseEvent) => {
    const link = (event.target as Element).closest?.('a[href^="http"]');
    // With one of these keys people tell the browser themselves where to open it.
    const hasKey = event.ctrlKey || event.metaKey || event.shiftKey || event.altKey;
    if (!link || hasKey || event.defaultPrevented) return;
    event.preventDefault();
    externalBrowser.openUrl(link.getAttribute('href') ?? '');
  };
  // Layers keep their events to themselves.
  page.addEventListener('click', open, true);
}
