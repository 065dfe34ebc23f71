interface PortalTarget {
  name: string;
  element: HTMLElement;
}

let targets: PortalTarget[] = [];
const portals = new Set<() => void>();

function set(next: PortalTarget[]): void {
  targets = next;
  for (const lookAgain of portals) lookAgain();
}

/** The places of the page that content can be moved into. */
export const portalTargets = {
  /** Of several with the same name, the one of the view that opened last. */
  find(name: string): HTMLElement | undefined {
    if (!name || name === 'body') return document.body;
    return targets.findLast((target) => target.name === name)?.element;
  },

  add(name: string, element: HTMLElement): () => void {
    const target = { name, element };
    set([...targets, target]);
    return () => set(targets.filter((other) => other !== target));
  },

  subscribe(lookAgain: () => void): () => void {
    portals.add(lookAgain);
    return () => portals.delete(lookAgain);
  },
};
