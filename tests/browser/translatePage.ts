import type { Page } from '@playwright/test';

/** Chrome puts an element before the texts, then they go. In Safari they go first, then comes a plain text. */
export type Translation = 'element' | 'text';

/** Does to all texts, also to later ones, what a browser does when it translates a page. Texts side by side become one. */
export const translatePage = (page: Page, kind: Translation) =>
  page.evaluate((kind) => {
    const translations = new Map<ChildNode, Text[]>();
    // The application may have put another text in its place since.
    const isTranslation = (node: Node) => node.textContent?.startsWith('«');
    const isPlain = (node: Node | null): node is Text =>
      node instanceof Text &&
      node.data.trim() !== '' &&
      !isTranslation(node) &&
      !node.parentElement?.closest('font, script');

    function translate(texts: [Text, ...Text[]]) {
      const words = `«${texts.map(({ data }) => data).join('')}»`;
      const parent = texts[0].parentNode;
      if (kind === 'text') {
        const next = texts.at(-1)?.nextSibling ?? null;
        const text = new Text(words);
        translations.set(text, texts);
        for (const one of texts) one.remove();
        parent?.insertBefore(text, next);
      } else {
        const element = document.createElement('font');
        element.append(words);
        translations.set(element, texts);
        texts[0].before(element);
        for (const one of texts) one.remove();
      }
    }

    function translateAll() {
      const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
      const nodes: Node[] = [];
      while (walker.nextNode()) nodes.push(walker.currentNode);
      for (const node of nodes) {
        if (!node.isConnected || !isPlain(node)) continue;
        const texts: [Text, ...Text[]] = [node];
        for (let next = node.nextSibling; isPlain(next); next = next.nextSibling) texts.push(next);
        translate(texts);
      }
    }

    translateAll();
    const observer = new MutationObserver(() => setTimeout(translateAll));
    observer.observe(document.body, { childList: true, subtree: true, characterData: true });
    addEventListener('translation-off', () => {
      observer.disconnect();
      for (const [shown, texts] of translations)
        if (isTranslation(shown)) shown.replaceWith(...texts);
    });
  }, kind);

export const showOriginal = (page: Page) =>
  page.evaluate(() => dispatchEvent(new Event('translation-off')));
