import cytoscape, { type EdgeSingular, type ElementDefinition, type NodeSingular } from 'cytoscape';
import { latestLifetime } from '@/platform/lifetime';
import { boundsOf, type Point } from './arrangement';
import { mapStyle } from './mapStyle';
import type { MapColors } from './readColors';
import { showElements } from './showElements';

// A link between two icons that pass each other isn't drawn for a moment, and that is no news.
cytoscape.warnings(false);

export interface View {
  zoom: number;
  pan: Point;
  /** The width of the map in pixels. */
  width: number;
  height: number;
}

/** What is smaller can't be read: a large map begins at its top instead. */
const READABLE = 0.8;
/** Smaller words can't be read: below this the map shows icons alone. */
export const LEGIBLE = 0.35;
/** Between what was chosen and the edge of the map. */
const MARGIN = 110;
/** What stands over the upper edge of the map, and what is left free at the others. */
const TOOLS = 72;
const EDGE = 24;

interface MapDrawingOptions {
  colors: MapColors;
  onTap: (id: string, press: Event | undefined) => void;
  onViewChange: (view: View) => void;
}

/** The graph on the page. What is drawn changes in place, so that the view stays where it is. */
export function createMapDrawing(container: HTMLElement, options: MapDrawingOptions) {
  refuseStyleElement();
  const cy = cytoscape({
    container,
    style: mapStyle(options.colors),
    layout: { name: 'null' },
    minZoom: 0.1,
    maxZoom: 2,
    boxSelectionEnabled: false,
    autoungrabify: true,
    autounselectify: true,
  });
  const nextShow = latestLifetime();
  let icons: Point[] = [];
  const readView = (): View => ({
    zoom: cy.zoom(),
    pan: { ...cy.pan() },
    width: cy.width(),
    height: cy.height(),
  });
  cy.on('viewport resize', () => options.onViewChange(readView()));
  cy.on('tap', ({ target, position, originalEvent }) => {
    const isLink = target !== cy && target.isEdge();
    const tapped = isLink ? nearestLink(target, position) : target;
    options.onTap(tapped === cy ? '' : tapped.id(), originalEvent);
  });
  cy.on('mouseover', 'node, edge', ({ target }) => {
    container.classList.add('tvx-network-map--pointing');
    container.title = cy.zoom() < LEGIBLE ? (target.data('label') ?? '') : '';
  });
  cy.on('mouseout', 'node, edge', () => {
    container.classList.remove('tvx-network-map--pointing');
    container.title = '';
  });

  return {
    readView,
    /** The first time they come to where the map was left, or to its top. */
    show(elements: readonly ElementDefinition[], isMoving: boolean, saved?: View): void {
      const isFirst = icons.length === 0;
      icons = elements.flatMap(({ position }) => position ?? []);
      if (isFirst && saved) cy.viewport({ zoom: saved.zoom, pan: saved.pan });
      else if (isFirst) this.fit(false);
      showElements(cy, elements, isMoving, nextShow());
    },
    /** All of it, or its top where all would be too small to read. */
    fit(isWhole = true): void {
      // The component would work out the look of everything only to measure it.
      const { left, top, width, height } = boundsOf(icons);
      const room = { width: cy.width() - 2 * EDGE, height: cy.height() - TOOLS - EDGE };
      const fitting = Math.min(1, room.width / width, room.height / height);
      const isReadable = isWhole || fitting >= READABLE;
      const zoom = Math.max(cy.minZoom(), isReadable ? fitting : READABLE);
      const middle = isReadable ? left + width / 2 : (icons[0]?.x ?? left);
      const rest = Math.max(0, room.height - height * zoom);
      const pan = { x: cy.width() / 2 - middle * zoom, y: TOOLS + rest / 3 - top * zoom };
      cy.viewport({ zoom, pan });
    },
    zoomBy(factor: number): void {
      const level = cy.zoom() * factor;
      cy.zoom({ level, renderedPosition: { x: cy.width() / 2, y: cy.height() / 2 } });
    },
    moveTo({ x, y }: Point, zoom = cy.zoom()): void {
      const pan = { x: cy.width() / 2 - x * zoom, y: cy.height() / 2 - y * zoom };
      cy.viewport({ zoom, pan });
    },
    /** Comes near enough to read what stands there. */
    moveNear(place: Point): void {
      this.moveTo(place, Math.max(READABLE, cy.zoom()));
    },
    /** Moves only as far as needed to a node, or to both ends of a link. */
    reveal(id: string): void {
      const chosen = cy.getElementById(id);
      const ends = chosen.isEdge() ? chosen.connectedNodes() : chosen;
      for (const node of ends.toArray()) {
        const { x, y } = (node as NodeSingular).renderedPosition();
        cy.panBy({
          x: Math.min(0, cy.width() - MARGIN - x) + Math.max(0, MARGIN - x),
          y: Math.min(0, cy.height() - MARGIN - y) + Math.max(0, MARGIN - y),
        });
      }
    },
    resize: () => cy.resize(),
    destroy(): void {
      nextShow();
      cy.destroy();
    },
  };
}

/** Links from one device run together for a while: the one that leads to what is nearest is meant. */
function nearestLink(tapped: EdgeSingular, { x, y }: Point): EdgeSingular {
  const distance = (link: EdgeSingular) => {
    const end = link.target().position();
    return Math.hypot(end.x - x, end.y - y);
  };
  return tapped
    .source()
    .outgoers()
    .edges()
    .reduce((nearest, link) => (distance(link) < distance(nearest) ? link : nearest), tapped);
}

/** The component adds its own unless one of that name is there; the page's content policy refuses it. */
function refuseStyleElement(): void {
  const id = '__________cytoscape_stylesheet';
  if (document.getElementById(id)) return;
  document.head.append(Object.assign(document.createElement('template'), { id }));
}

export type MapDrawing = ReturnType<typeof createMapDrawing>;
