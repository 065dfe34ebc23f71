/** What React believes to stand in an element that the browser has translated. */
const originals = new WeakMap<Node, ChildNode[]>();
/** The element that a text belongs into while its translation stands there. */
const placeOf = new WeakMap<Node, Node>();
const removedByPage = new WeakSet<Node>();
const pages = new WeakSet<Document>();

/**
 * A browser that translates the page takes texts away and puts others in their place, or elements. React knows
 * nothing of it and goes on changing its own: without this the screen would break, or show what was there before.
 * So these come back before something changes beside them, and the browser translates them anew.
 */
export function withstandTranslation(page: Document): void {
  const view = page.defaultView;
  if (!view || pages.has(page)) return;
  pages.add(page);
  new MutationObserver(noteTranslations).observe(page, { childList: true, subtree: true });

  const { appendChild, insertBefore, removeChild } = view.Node.prototype;
  view.Node.prototype.appendChild = function <T extends Node>(node: T): T {
    bringBack(this);
    return appendChild.call(this, node) as T;
  };
  view.Node.prototype.insertBefore = function <T extends Node>(node: T, before: Node | null): T {
    bringBack(this);
    return insertBefore.call(this, node, before) as T;
  };
  view.Node.prototype.removeChild = function <T extends Node>(child: T): T {
    bringBack(this);
    removedByPage.add(child);
    return removeChild.call(this, child) as T;
  };
}

function noteTranslations(changes: MutationRecord[], observer: MutationObserver): void {
  const translated = new Map<Node, MutationRecord[]>();
  for (const { type, target, removedNodes } of changes) {
    // React has changed a text that nobody sees.
    if (type === 'characterData') bringBack(placeOf.get(target));
    for (const node of removedNodes) {
      if (!isMissing(node)) continue;
      translated.set(target, []);
      placeOf.set(node, target);
      observer.observe(node, { characterData: true });
    }
  }
  // Most pages are never translated: for them that look is all.
  if (translated.size === 0) return;
  for (const change of changes) translated.get(change.target)?.push(change);
  for (const [place, itsChanges] of translated) {
    if (!originals.has(place)) originals.set(place, childrenBefore(place, itsChanges));
  }
}

/** React marks the texts that it changes one by one, and takes them away itself when they are done with. */
const isMissing = (node: Node) =>
  node.nodeType === Node.TEXT_NODE &&
  !node.parentNode &&
  !removedByPage.has(node) &&
  Object.keys(node).some((key) => key.startsWith('__react'));

function childrenBefore(place: Node, changes: MutationRecord[]): ChildNode[] {
  const children = [...place.childNodes];
  for (const { addedNodes, removedNodes, nextSibling } of changes.reverse()) {
    const end = nextSibling ? children.indexOf(nextSibling as ChildNode) : children.length;
    const start = end - addedNodes.length;
    children.splice(start, addedNodes.length, ...([...removedNodes] as ChildNode[]));
  }
  return children;
}

function bringBack(place: Node | undefined): void {
  const children = place && originals.get(place);
  if (!children) return;
  originals.delete(place);
  for (const child of [...place.childNodes]) if (!children.includes(child)) child.remove();
  // What stands where it belongs isn't moved: it would lose the focus.
  let next: ChildNode | null = null;
  for (const child of children.reverse()) {
    if (child.parentNode !== place || child.nextSibling !== next) place.insertBefore(child, next);
    next = child;
  }
}
