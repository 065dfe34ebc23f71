import type { Page } from '@playwright/test';

/**
 * Does to all texts, also to later ones, what Chrome does when it translates a page: an element comes before
 * each, then the text goes. Texts side by side may get one element together.
 */
export const translatePage = (page: Page) =>
  page.evaluate(() => {
    const translations = new Map<Element, Text[]>();
    const isPlain = (node: Node | null): node is Text =>
      node instanceof Text &&
      node.data.trim() !== '' &&
      !node.parentElement?.closest('font, script');

    function translateAll() {
      const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
      const nodes: Node[] = [];
      while (walker.nextNode()) nodes.push(walker.currentNode);
      for (const node of nodes) {
        if (!node.isConnected || !isPlain(node)) continue;
        const texts = [node];
        for (let next = node.nextSibling; isPlain(next); next = next.nextSibling) texts.push(next);
        const element = document.createElement('font');
        element.append(`«${texts.map(({ data }) => data).join('')}»`);
        node.before(element);
        for (const text of texts) text.remove();
        translations.set(element, texts);
      }
    }

    translateAll();
    const observer = new MutationObserver(() => setTimeout(translateAll));
    observer.observe(document.body, { childList: true, subtree: true, characterData: true });
    addEventListener('translation-off', () => {
      observer.disconnect();
      for (const [element, texts] of translations) element.replaceWith(...texts);
    });
  });

export const showOriginal = (page: Page) =>
  page.evaluate(() => dispatchEvent(new Event('translation-off')));
