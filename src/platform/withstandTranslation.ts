/** What a browser shows in the place of a text that it has translated, and the other way round. */
const shownFor = new WeakMap<Node, ChildNode>();
const hiddenBy = new WeakMap<Node, ChildNode[]>();
const pages = new WeakSet<Document>();

/**
 * A browser that translates the page puts a `<font>` element in the place of each text. React knows nothing
 * of it and goes on changing the text: without this the screen would break, or show what was there before.
 */
export function withstandTranslation(page: Document): void {
  const view = page.defaultView;
  if (!view || pages.has(page)) return;
  pages.add(page);
  let isTranslated = false;
  new MutationObserver((changes, observer) => {
    // Most pages are never translated: for them this look is all.
    isTranslated ||= changes.some(({ addedNodes }) => [...addedNodes].some(isTranslation));
    if (isTranslated) noteTranslation(changes, observer);
  }).observe(page, { childList: true, subtree: true });

  const { insertBefore, removeChild } = view.Node.prototype;
  view.Node.prototype.insertBefore = function <T extends Node>(node: T, before: Node | null): T {
    const shown = before && before.parentNode !== this && shownFor.get(before);
    if (!shown) return insertBefore.call(this, node, before) as T;
    return insertBefore.call(this, node, shown.parentNode === this ? shown : null) as T;
  };
  view.Node.prototype.removeChild = function <T extends Node>(child: T): T {
    const isTranslated = child.parentNode !== this && shownFor.has(child);
    if (isTranslated) bringBack(child);
    return isTranslated && child.parentNode !== this ? child : (removeChild.call(this, child) as T);
  };
}

const isTranslation = ({ nodeName }: Node) => nodeName === 'FONT';

/** The browser inserts the element and then removes the text; to go back it does the opposite. */
function noteTranslation(changes: MutationRecord[], observer: MutationObserver): void {
  const inserted = new Set<Node>();
  for (const { type, target, addedNodes, removedNodes, previousSibling } of changes) {
    // React has changed a text that nobody sees.
    if (type === 'characterData') bringBack(target);
    for (const node of addedNodes) {
      if (isTranslation(node)) inserted.add(node);
      bringBack(node);
    }
    for (const node of removedNodes) {
      const place = addedNodes[0] ?? previousSibling;
      const hidden = hiddenBy.get(node) ?? [node as ChildNode];
      if (!place || node.parentNode || !(inserted.has(place) || hiddenBy.has(node))) continue;
      hiddenBy.delete(node);
      hiddenBy.set(place, [...(hiddenBy.get(place) ?? []), ...hidden]);
      for (const text of hidden) {
        shownFor.set(text, place as ChildNode);
        observer.observe(text, { characterData: true });
      }
    }
  }
}

/** One element may stand for several texts. The browser translates them anew. */
function bringBack(text: Node): void {
  const shown = shownFor.get(text);
  if (!shown) return;
  const hidden = hiddenBy.get(shown) ?? [];
  hiddenBy.delete(shown);
  for (const one of hidden) shownFor.delete(one);
  shown.replaceWith(...hidden.filter(({ parentNode }) => !parentNode));
}
