/*
 * Tests the building of the graph and the search for an edge between two devices, with networks
 * written as short strings. Small readers turn these strings into devices and links, and the
 * resulting graph is turned back into strings, so a row shows input and outcome in the same
 * notation. Time is fixed, because the age of a device decides whether it is shown.
 */
import { describe, expect, it } from 'vitest';
import type { MapDevice } from './mapRecords';
import { edgeBetween, networkGraph } from './networkGraph';

/**
 * Devices that are "gone" changed more than 19 days before this moment, the others three hours
 * before it.
 */
const NOW = Date.parse('2026-03-20T12:00:00Z');

/** "switch 2 down important" is a device of that kind and number. */
function deviceOf(text: string): MapDevice {
  // The first word is the kind, the second the number, and the rest are flags in any order. Both
  // "down" and "gone" mean offline; only "gone" is also old enough to count as outdated.
  const [kind = '', id, ...words] = text.split(' ');
  return {
    id: Number(id),
    kind,
    label: kind,
    icon: kind,
    isOnline: !words.includes('down') && !words.includes('gone'),
    isDummy: false,
    isImportant: words.includes('important'),
    isAlerted: false,
    isLocked: false,
    countStatusChange: 0,
    poeOrRebootable: false,
    ip: '',
    vendor: '',
    last_seen: '',
    lastStatusChange: words.includes('gone') ? '2026-03-01T00:00:00Z' : '2026-03-20T09:00:00Z',
  };
}

/** "1>2" is a link; "1~2" one by radio, "1+2" one that somebody has drawn. */
function linkOf(text: string) {
  // The sign between the numbers is dropped here, and only "~" changes the record. "1+2" reads
  // just like "1>2"; what makes it a drawn link is that it is kept out of the discovered ones
  // further down.
  const [host_device_id = 0, attached_device_id = 0] = text.split(/[>~+]/).map(Number);
  const type = text.includes('~') ? ('WIFI' as const) : ('ETHERNET' as const);
  return { host_device_id, attached_device_id, outlet: { type } };
}

/**
 * Runs networkGraph on the short notation. Folding is on and outdated devices are hidden unless a
 * row says otherwise; the unfolded ids are taken out of the options because they have to become a
 * set.
 */
function drawn(
  devices: string[],
  links: string[],
  { unfolded = [], ...options }: { unfolded?: number[]; showsNotUpdated?: boolean } = {},
) {
  const { nodes, edges } = networkGraph({
    devices: devices.map(deviceOf),
    links: links.map(linkOf),
    discoveredLinks: links.filter((link) => !link.includes('+')).map(linkOf),
    showsNotUpdated: false,
    foldsLeafs: true,
    expandedLeafs: new Set(unfolded),
    now: NOW,
    ...options,
  });
  // NORMAL and online are left unsaid, so a plain link is "1>2" and a radio link that is down "2>3
  // WIFI offline".
  return {
    nodes: nodes.map(({ id, status }) => (status === 'OFFLINE' ? `${id} offline` : id)),
    edges: edges.map(({ source, target, type, status }) =>
      [`${source}>${target}`, type !== 'NORMAL' && type, status === 'OFFLINE' && 'offline']
        .filter(Boolean)
        .join(' '),
    ),
  };
}

describe('a network as a graph', () => {
  // A row holds its name, the arguments for drawn, and the expected nodes and edges. The order
  // counts: the Internet comes first, devices keep the order they were given in, and groups stand
  // at the end. In the first row, router 3 is the target of "1>3", so that link turns into "3>1",
  // and "2>1" behind it into "1>2", while "1>4" already leads away from the router.
  it.each<[string, Parameters<typeof drawn>, nodes: string[], edges: string[]]>([
    [
      'links that lead to the gateway are turned, and what is behind them',
      [
        ['switch 1', 'switch 2', 'router 3', 'switch 4'],
        ['1>3', '2>1', '1>4'],
      ],
      ['Internet', '1', '2', '3', '4'],
      ['Internet>3', '3>1', '1>2', '1>4'],
    ],
    [
      'a ring of switches ends',
      [
        ['router 1', 'switch 2', 'switch 3'],
        ['1>2', '2>3', '3>1'],
      ],
      ['Internet', '1', '2', '3'],
      ['Internet>1', '1>2', '3>2', '1>3'],
    ],
    [
      'end devices on one switch are folded, one alone is not',
      [
        ['router 1', 'switch 2', 'camera 3', 'camera 4', 'camera 5'],
        ['1>2', '2>3', '2>4', '1>5'],
      ],
      ['Internet', '1', '2', '5', 'cluster_2'],
      ['Internet>1', '1>2', '1>5', '2>cluster_2'],
    ],
    [
      'a group on two hosts is joined to both',
      [
        ['router 1', 'switch 2', 'nas 3', 'nas 4'],
        ['1>2', '1>3', '2>3', '2>4', '1>4'],
      ],
      ['Internet', '1', '2', 'cluster_1-2'],
      ['Internet>1', '1>2', '1>cluster_1-2', '2>cluster_1-2'],
    ],
    [
      'an unfolded group stays so, until a new device joins it',
      [['router 1', 'nas 2', 'nas 3'], ['1>2', '1>3'], { unfolded: [2, 3] }],
      ['Internet', '1', '2', '3'],
      ['Internet>1', '1>2', '1>3'],
    ],
    [
      'what is down is told on its links and on a group that is down as a whole',
      [
        ['router 1', 'switch 2 down', 'tv 3 down', 'tv 4 down'],
        ['1>2', '2~3', '2~4'],
      ],
      ['Internet', '1', '2 offline', 'cluster_2 offline'],
      ['Internet>1', '1>2 offline', '2>cluster_2 WIFI offline'],
    ],
    [
      'drawn links and radio links are told apart',
      [
        ['router 1', 'switch 2', 'wifi 3', 'tablet 4'],
        ['1+2', '2>3', '3~4'],
      ],
      ['Internet', '1', '2', '3', '4'],
      ['Internet>1', '1>2 MANUAL', '2>3', '3>4 WIFI'],
    ],
    [
      'what has been gone for a week is left out, unless it matters or something hangs on it',
      [
        ['router 1', 'switch 2 gone', 'tv 3', 'nas 4 gone', 'nas 5 gone important'],
        ['1>2', '2>3', '1>4', '1>5'],
      ],
      ['Internet', '1', '2 offline', '3', '5 offline'],
      ['Internet>1', '1>2 NOT_UPDATED offline', '2>3 NOT_UPDATED offline', '1>5 offline'],
    ],
    [
      'without a gateway the Internet joins the topmost switches',
      [['switch 1', 'switch 2', 'switch 3'], ['1>2']],
      ['Internet', '1', '2', '3'],
      ['Internet>1', 'Internet>3', '1>2'],
    ],
    [
      'below a gateway that no link names hang the topmost switches',
      [['switch 1', 'router 2', 'nas 3'], ['1>3']],
      ['Internet', '1', '2', '3'],
      ['Internet>2', '2>1', '1>3'],
    ],
    [
      'devices that no link names are one group, important ones beside it',
      [
        ['router 1', 'tv 2', 'tv 3', 'nas 4 important'],
        ['1>77', '1>1'],
      ],
      ['Internet', '1', '4', 'cluster_unlinked'],
      ['Internet>1'],
    ],
  ])('%s', (_, given, nodes, edges) => {
    expect(drawn(...given)).toEqual({ nodes, edges });
  });
});

// A row gives the two ends, the links and the id of the edge to be found, or undefined. The ends
// may come in either order, but the id always reads from the upper device to the lower one: a link
// "2>1" is found as "1>2", since device 1 is the router.
it.each<[string, ends: [number, number], links: string[], expected: string | undefined]>([
  ['a link', [2, 3], ['3>2'], '3>2'],
  ['a link that is drawn the other way round', [1, 2], ['2>1'], '1>2'],
  ['what leads to a device that is not updated', [1, 5], ['1>5'], '1>5'],
  ['what leads to a switch that hangs on nothing', [1, 2], ['3>4'], '1>2'],
  ['the same, where the gateway only tells of what is not drawn', [1, 2], ['1>5', '1>77'], '1>2'],
  ['nothing between a gateway and a switch that hangs on another', [1, 4], ['3>4'], undefined],
  ['nothing below a gateway that tells of its ports', [1, 2], ['1>3'], undefined],
  ['nothing between two switches', [2, 3], [], undefined],
])('finds %s', (_, ends, links, expected) => {
  // The same five devices serve all rows. Switches that no link leads to hang below the router
  // only while the router has no links of its own. So "3>4" leaves 2 and 3 for the router but not
  // 4, and "1>3" gives the router a link and leaves switch 2 alone.
  const devices = ['router 1', 'switch 2', 'switch 3', 'switch 4', 'tv 5 gone'].map(deviceOf);
  // Both lists are the same, so no link here counts as drawn by hand.
  const network = { devices, links: links.map(linkOf), discoveredLinks: links.map(linkOf) };
  expect(edgeBetween(ends.map(String), network, NOW)?.id).toBe(expected);
});
