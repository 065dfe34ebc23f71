import { withstandTranslation } from '@/platform/withstandTranslation';

const SIZES = { small: 'width=720,height=480', large: 'width=1200,height=800' };

/** A browser window of its own with the styles and icons of the application, or null when it was blocked. */
export function openPopOut(urlRef: string, size: keyof typeof SIZES = 'small'): Window | null {
  const features = `toolbar=no,left=200,top=200,${SIZES[size]}`;
  const popOut = window.open(`about:blank?page=${encodeURIComponent(urlRef)}`, '', features);
  if (!popOut) return null;
  const page = popOut.document;
  // Some browsers would replace the first page of a new window once it has loaded.
  page.open();
  page.write('<!doctype html>');
  page.close();
  const base = page.createElement('base');
  base.href = location.href.replace(/#.*/, '');
  page.head.append(base);
  page.documentElement.lang = document.documentElement.lang;
  page.body.className = 'tvx-pop-out';
  copyStyles(document, page);
  copyLaterStyles(popOut);
  const icons = document.getElementById('icons');
  if (icons) page.body.append(page.importNode(icons, true));
  withstandTranslation(page);
  return popOut;
}

/** Links the same style sheets: the content policy forbids to write their rules into the page. */
export function copyStyles(source: Document, target: Document): void {
  for (const { ownerNode } of source.styleSheets) {
    if (ownerNode) copyStyle(ownerNode as HTMLElement, target);
  }
}

function copyStyle(original: HTMLElement, target: Document): void {
  const copy = target.importNode(original, true);
  // A copy loses what allowed the original.
  copy.nonce = original.nonce;
  target.head.append(copy);
}

/** What the content fetches only once it is needed brings its styles to the main window. */
function copyLaterStyles(popOut: Window): void {
  const observer = new MutationObserver((changes) => {
    for (const node of changes.flatMap(({ addedNodes }) => [...addedNodes])) {
      if (node instanceof HTMLElement && node.matches('style, link[rel="stylesheet"]'))
        copyStyle(node, popOut.document);
    }
  });
  observer.observe(document.head, { childList: true });
  popOut.addEventListener('pagehide', () => observer.disconnect());
}
