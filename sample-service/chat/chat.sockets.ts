/*
 * Carries the support chat over a socket whose path names an account. The first frame must bring a
 * valid session of that account or of one whose partner_id points to it; after `ready`, each frame
 * names a site by agent_id and its `type` picks the action. Writing and resolving change the
 * shared chat records, whose listeners (one `tell` per socket that opened the chat) pass the news
 * on. Errors thrown while a frame is handled go back as `refused`, and the socket stays open.
 */
import type { Account } from '../accounts/accounts.records';
import type { World } from '../core/records';
import { siteFor } from '../core/rights';
import type { OpenSocket } from '../core/sockets';
import type { Site } from '../sites/sites.records';
import { isReadOnly, say, setStatus } from './chats.records';
import { answerSoon } from './support';

interface Frame {
  type: string;
  data: { agent_id: number; id?: string; text?: string };
}

const ADDRESS = /^\/wss-api\/v1\/user\/(\d+)\/chat$/;
const LONGEST = 2000;

/** The first frame tells who it is; then chats are opened, written and closed. */
export const openSocket: OpenSocket = (world, { pathname }, socket) => {
  const user = world.records.accounts.get(Number(ADDRESS.exec(pathname)?.[1]));
  if (!user) return false;
  const opened = new Set<number>();
  let me: Account | undefined;
  // Made once for each socket, so the Set of listeners holds it once even if a chat is opened
  // twice, and `leave` and `close` can find it again.
  const tell = (type: string, data: object) => socket.send(JSON.stringify({ type, data }));

  socket.addEventListener('close', () => {
    for (const id of opened) world.records.chats.get(id).listeners.delete(tell);
  });
  socket.addEventListener('message', ({ data: text }) => {
    const frame: Frame & { 'X-Session-Token'?: string } = JSON.parse(String(text));
    if (!me) {
      me = accountOf(world, frame['X-Session-Token']);
      if (me && (me.id === user.id || me.partner_id === user.id)) tell('ready', {});
      else socket.close(1008, 'Unknown session');
      return;
    }
    const { type, data } = frame;
    try {
      // The rights are those of the account in the path, also where a partner holds the session;
      // the partner's own name only goes on what it writes.
      const site = siteFor(world, user, String(data.agent_id));
      const { listeners, messages, last_status_change } = world.records.chats.get(site.id);
      if (type === 'open') {
        opened.add(site.id);
        listeners.add(tell);
        const { id: agent_id, chat_status: status } = site;
        tell('history', { agent_id, status, last_status_change, messages });
      } else if (type === 'leave') {
        listeners.delete(tell);
        tell('closed', { agent_id: site.id });
      } else if (isReadOnly(site)) throw new Error('This chat may only be read');
      else if (type === 'message') write(world, site, me, data);
      else if (type === 'resolve') resolve(world, site, me);
      else throw new Error(`Nobody knows ${type}`);
    } catch (error) {
      tell('refused', { agent_id: data.agent_id, reason: String(error) });
    }
  });
  return true;
};

const accountOf = ({ records, now }: World, token = ''): Account | undefined => {
  const session = records.sessions.get(token);
  return session && session.expires > now() ? records.accounts.get(session.user_id) : undefined;
};

function write(world: World, site: Site, me: Account, { id, text }: Frame['data']): void {
  // Blanks at both ends count towards the length: 2000 characters pass, 2001 are refused.
  if (!id || !text?.trim() || text.length > LONGEST) throw new Error('There is nothing to say');
  const user = me.display_name;
  if (site.chat_status === 'NO_CHAT') {
    const started = { type: 'chat', subtype: 'started', description: 'Support chat started' };
    world.records.activity.add(site, { ...started, user });
  }
  // Must be asked before `say`, which puts the id among the messages, or every message would look
  // known. One that is sent again is only told to the listeners once more: it changes no status
  // and brings no second answer.
  const isKnown = world.records.chats.get(site.id).messages.some((message) => message.id === id);
  say(world, site.id, { id, user, is_operator: false, text });
  if (isKnown) return;
  setStatus(world, site, site.chat_status === 'NO_CHAT' ? 'PENDING' : 'WAITING_OPERATOR');
  answerSoon(world, site, user);
}

function resolve(world: World, site: Site, me: Account): void {
  const resolved = { type: 'chat', subtype: 'resolved', description: 'Support chat solved' };
  world.records.activity.add(site, { ...resolved, user: me.display_name });
  setStatus(world, site, 'NO_CHAT');
  // They stay among the listeners, so a chat that starts again on this site reaches them without
  // another `open`.
  for (const tell of world.records.chats.get(site.id).listeners)
    tell('closed', { agent_id: site.id });
}
