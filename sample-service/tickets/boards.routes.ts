/*
 * Lists a company's boards in a ticket system, tells what can be chosen for one, and connects
 * sites to them. Routes that name a system get its boards through one helper, which refuses
 * systems that are unknown or not connected; they change the array it returns in place. A site is
 * taken off all boards of a system before it is put on one, so connecting it moves it.
 */
import type { Context } from 'hono';
import { Refusal, refuseOtherFields } from '../core/refusal';
import { done } from '../core/resources';
import { siteFor } from '../core/rights';
import type { AddRoutes, OnUser } from '../core/routes';
import { type Board, locationsOf } from './boards.records';
import { boardsOfSite } from './boardsOfSite';
import { systemOf } from './ticketConnection';

const PAGE_SIZE = 20;

/** What tickets on a board carry; the boards of other systems have no details. */
const DETAILS: Record<string, readonly string[]> = {
  connectwise: ['site', 'agreement', 'closed_status'],
  kaseya: ['location_id', 'location_name', 'contract_id', 'contract_name'],
  halopsa: ['location_id', 'location_name'],
};

interface Association {
  uid: string;
  association_data?: { name?: string; details?: Record<string, unknown> };
}

/** The boards of ticket systems, and which sites open their tickets there. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  const { boards, channels } = world.records;
  /** Only a system that is connected can be asked. */
  const boardsOf = (c: Context<OnUser>): Board[] => {
    const system = c.req.param('system') ?? '';
    // Called for its refusal alone: an unknown system ends in 404 here, before the 400 for one
    // that is not connected.
    systemOf(system);
    const companyId = c.var.user.employer_id;
    const isConnected = [...channels.get(companyId).values()].some(
      (one) => one.endpoint === system,
    );
    if (!isConnected) throw new Refusal(400, 'NOT_CONNECTED', `${system} is not connected`);
    return boards.get(companyId).get(system);
  };
  const boardFor = (c: Context<OnUser>, uid: string): Board => {
    const board = boardsOf(c).find((one) => one.uid === uid);
    if (!board) throw new Refusal(404, 'NOT_FOUND', 'There is no such board');
    return board;
  };
  const leave = (known: Board[], siteId: number) => {
    for (const board of known) board.agents = board.agents.filter((id) => id !== siteId);
  };

  user.get('/ticketing-system/:system/board', (c) => {
    const { pageNumber = '1', pageSize = PAGE_SIZE, boardNameFilter = '' } = c.req.query();
    const found = boardsOf(c).filter(({ name }) =>
      (name ?? '').toLowerCase().includes(boardNameFilter.toLowerCase()),
    );
    const size = Number(pageSize);
    const page = Number(pageNumber);
    // At least 1, so that an empty result has a last page too: 24 boards at 20 a page give 2, none
    // give 1.
    const last = Math.max(1, Math.ceil(found.length / size));
    const link = (number: number, relation: string) => {
      // Starts from the address that was asked, so the filter and the page size carry over.
      const address = new URL(c.req.url);
      address.searchParams.set('pageNumber', String(number));
      return `<${address}>; rel=${relation}`;
    };
    c.header(
      'link',
      [...(page < last ? [link(page + 1, 'next')] : []), link(last, 'last')].join(', '),
    );
    // Pages count from 1: page 2 at 20 a page starts at index 20, and a page past the end is
    // empty.
    return c.json(found.slice((page - 1) * size, page * size));
  });

  user.delete('/ticketing-system/:system/board/:board', (c) => {
    const board = boardFor(c, c.req.param('board'));
    board.agents = [];
    const known = boardsOf(c);
    // Only a board that is gone in the ticket system leaves the list; another one stays with its
    // status, but without sites.
    if (board.status === 'deleted') known.splice(known.indexOf(board), 1);
    return done(c);
  });

  user.get('/ticketing-system/:system/board/:board/details', (c) => {
    const { uid } = boardFor(c, c.req.param('board'));
    const isSmall = uid.endsWith('2');
    const few = <Row>(...rows: Row[]) => (isSmall ? rows.slice(0, 1) : rows);
    if (c.req.param('system') === 'kaseya') {
      const contracts = few({ id: 5, name: 'Care 24' }, { id: 6, name: 'Hours as used' });
      // With kaseya, 501 has two contracts, 502 has one and 503 has none.
      return c.json({ contracts: uid.endsWith('3') ? [] : contracts, locations: locationsOf(uid) });
    }
    return c.json({
      sites: few({ id: 7, name: 'Head office' }, { id: 8, name: 'Warehouse' }),
      agreements: few({ id: 9, name: 'Care 24' }, { id: 10, name: 'Hours as used' }),
      boardStatuses: few({ id: 33, name: 'Solved by monitoring' }, { id: 31, name: 'Closed' }),
    });
  });

  user.post('/ticketing-system/:system/agent/:agent{[0-9]+}/board', async (c) => {
    const site = siteFor(world, c.var.user, c.req.param('agent'));
    const { uid, association_data, ...others } = await c.req.json<Association>();
    refuseOtherFields(others, []);
    refuseOtherFields(association_data ?? {}, ['name', 'details']);
    // A system without an entry in DETAILS may be sent no details at all.
    refuseOtherFields(association_data?.details ?? {}, DETAILS[c.req.param('system')] ?? []);
    const known = boardsOf(c);
    // What stands before the first underscore names the parent: 501_7_9 hangs on 501.
    const parent = known.find((board) => board.uid === uid.split('_')[0]);
    const { name = null, details = null } = association_data ?? {};
    let board = known.find((one) => one.uid === uid);
    // An unknown uid becomes a board of its own right behind its parent, and is active at once.
    // Without association_data nothing is made, and the next check refuses.
    if (!board && parent && association_data) {
      board = { uid, name, status: 'active', agents: [], details };
      known.splice(known.indexOf(parent) + 1, 0, board);
    }
    // An undefined board fails here as well, so an unknown uid gets this 400 and not a 404.
    if (board?.status !== 'active') {
      throw new Refusal(400, 'BOARD_INCOMPLETE', 'The board needs to know more of the company');
    }
    // Has to come before the push, or connecting a site again to the same board would list it
    // twice.
    leave(known, site.id);
    board.agents.push(site.id);
    // Taken whole: what a set-up board is told without is gone.
    Object.assign(board, { name, details });
    return c.json({});
  });

  user.delete('/ticketing-system/:system/agent/:agent{[0-9]+}/board', (c) => {
    leave(boardsOf(c), siteFor(world, c.var.user, c.req.param('agent')).id);
    return done(c);
  });

  user.get('/ticketing-system/agent/:agent{[0-9]+}/board', (c) => {
    const site = siteFor(world, c.var.user, c.req.param('agent'));
    return c.json(boardsOfSite(world.records, c.var.user.employer_id, site.id));
  });
};
