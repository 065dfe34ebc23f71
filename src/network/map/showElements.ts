import type { CollectionReturnValue, Core, ElementDefinition } from 'cytoscape';

const MOVEMENT = 200;
/** More at once would hold up the page: the component works out the look of each. */
const PIECE = 100;

/** What is known changes in place. What is new comes piece by piece, beginning in the middle of the view. */
export function showElements(
  cy: Core,
  elements: readonly ElementDefinition[],
  isMoving: boolean,
  lifetime: AbortSignal,
): void {
  const wanted = new Set(elements.map(({ data }) => data.id));
  const added: ElementDefinition[] = [];
  cy.batch(() => {
    cy.elements()
      .filter((element) => !wanted.has(element.id()))
      .remove();
    for (const element of elements) {
      const { data, classes, position } = element;
      const known: CollectionReturnValue = cy.getElementById(data.id ?? '');
      if (known.length === 0) {
        added.push(element);
        continue;
      }
      known.data(data);
      known.classes(classes ?? []);
      if (!position) continue;
      const { x, y } = known.position();
      if (x === position.x && y === position.y) continue;
      if (isMoving) known.animate({ position }, { duration: MOVEMENT });
      else known.stop().position(position);
    }
  });

  const waiting = fromMiddle(cy, added);
  const addPiece = () => {
    if (lifetime.aborted) return;
    cy.add(waiting.splice(0, PIECE));
    if (waiting.length > 0) requestAnimationFrame(addPiece);
  };
  // What the component finds in its first frame it draws whole, also what is far out of sight.
  requestAnimationFrame(addPiece);
}

/** A link comes right after the farther one of its ends. */
function fromMiddle(cy: Core, elements: readonly ElementDefinition[]): ElementDefinition[] {
  const { x1, y1, w, h } = cy.extent();
  const distances = new Map(
    elements.flatMap(({ data, position }) =>
      position ? [[data.id, Math.hypot(position.x - x1 - w / 2, position.y - y1 - h / 2)]] : [],
    ),
  );
  const distanceOf = ({ data: { id, source, target } }: ElementDefinition): number =>
    distances.get(id) ?? Math.max(distances.get(source) ?? 0, distances.get(target) ?? 0);
  const nodes = elements.filter(({ position }) => position);
  const links = elements.filter(({ position }) => !position);
  return [...nodes, ...links].sort((a, b) => distanceOf(a) - distanceOf(b));
}
