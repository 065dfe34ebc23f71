/*
 * Gives cytoscape the stylesheet for the map, with its colors handed in. The selectors rely on the
 * class names that mapElements puts on nodes and edges, and three values are read from an
 * element's data: icon, weights and distances. A class renamed on one side only would silently
 * lose its look.
 */
import type { StylesheetJson } from 'cytoscape';
import type { MapColors } from './readColors';

/**
 * Width and height share it, which keeps the nodes square. The exported picture draws its icons at
 * the same size.
 */
const ICON_SIZE = 40;

/** How the graph is drawn. Everything but the words: those are part of the page. */
export function mapStyle(colors: MapColors): StylesheetJson {
  const { surface, line, accent, offline, offlineFill, soft } = colors;
  // Paints the border like the background, so the node becomes one solid patch.
  const filled = (color: string) => ({ 'background-color': color, 'border-color': color });
  // Where several selectors match, the later entry wins for each property it sets, so the order
  // matters. An offline node that is a search result gets the accent fill, as that rule comes
  // after the offline ones. A link that is offline and connected keeps the offline color but takes
  // the width 2.5 instead of 2. The straight rule must follow the general edge rule, because it
  // replaces the segments for links that have no corners to give weights.
  return [
    {
      selector: 'node',
      style: {
        shape: 'round-rectangle',
        'corner-radius': '9',
        width: ICON_SIZE,
        height: ICON_SIZE,
        'background-color': surface,
        'border-color': line,
        'border-width': 1,
        'background-image': 'data(icon)',
        'background-width': '21px',
        'background-height': '21px',
        'overlay-opacity': 0,
      },
    },
    // A second sheet looks out from behind a group.
    {
      selector: 'node.cluster',
      style: { 'outline-width': 1, 'outline-color': line, 'outline-offset': 3 },
    },
    {
      selector: 'node.offline',
      style: { 'background-color': offlineFill, 'border-color': offline },
    },
    { selector: 'node.offline.carrying', style: filled(offline) },
    {
      selector: 'node.connected',
      style: {
        'outline-width': 2,
        'outline-color': accent,
        'outline-offset': 2,
        'outline-opacity': 0.55,
      },
    },
    {
      selector: 'node.selected',
      style: { 'outline-width': 3, 'outline-color': accent, 'outline-offset': 2 },
    },
    { selector: 'node.result', style: filled(accent) },
    { selector: 'node.no-result', style: { opacity: 0.4 } },
    {
      selector: 'edge',
      style: {
        width: 1.5,
        'line-color': soft,
        'curve-style': 'round-segments',
        'edge-distances': 'node-position',
        'segment-weights': 'data(weights)',
        'segment-distances': 'data(distances)',
        'segment-radii': [8],
        'overlay-opacity': 0,
      },
    },
    { selector: 'edge.straight', style: { 'curve-style': 'straight' } },
    { selector: 'edge.NOT_UPDATED', style: { 'line-color': line } },
    { selector: 'edge.MANUAL', style: { 'line-style': 'dashed', 'line-dash-pattern': [7, 4] } },
    { selector: 'edge.WIFI', style: { 'line-style': 'dashed', 'line-dash-pattern': [2, 4] } },
    // Links run together for a while: what is down must not vanish below the others.
    { selector: 'edge.offline', style: { 'line-color': offline, width: 2, 'z-index': 1 } },
    { selector: 'edge.connected', style: { width: 2.5 } },
    { selector: 'edge.searching', style: { opacity: 0.4 } },
  ];
}
