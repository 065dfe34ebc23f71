import { LazyMap } from '../core/LazyMap';
import type { World } from '../core/records';
import { HOUR } from '../core/time';
import type { Site } from '../sites/sites.records';

declare module '../core/records' {
  interface Records {
    /** What was said about a site, by its id. */
    chats: LazyMap<number, Chat>;
    /** Milliseconds until support answers. */
    supportReadsFor: number;
  }
}

export interface ChatMessage {
  id: string;
  /** Milliseconds since 1970. */
  timestamp: number;
  user: string;
  is_operator: boolean;
  text: string;
}

export interface Chat {
  messages: ChatMessage[];
  last_status_change: string;
  /** Those who have it open hear what is new. */
  listeners: Set<(type: string, data: object) => void>;
}

export const OPERATOR = 'Ida, Tarvex support';

/** Who looks after the site has written already where a chat is under way, or was. */
function begin({ records, start }: World, siteId: number): Chat {
  const site = records.sites.get(siteId);
  const owner = site && ownerOf(records, site);
  const said: [user: string | undefined, text: string][] = [];
  if (site?.chat_status === 'WAITING_OPERATOR') {
    said.push([owner, 'Good morning. We need more sensors on this site than it may have.']);
  } else if (site?.access_right.granting_user) {
    said.push(
      [owner, 'The speakers here lose their network every evening.'],
      [OPERATOR, 'Their access point changes its channel then. Please give it a fixed one.'],
      [owner, 'That was it, thank you.'],
    );
  }
  const messages = said.map(([user = '', text], index) => ({
    id: `${siteId}-${index}`,
    timestamp: start - 2 * HOUR + index * 240_000,
    user,
    is_operator: user === OPERATOR,
    text,
  }));
  return {
    messages,
    last_status_change: new Date(messages.at(-1)?.timestamp ?? start).toISOString(),
    listeners: new Set(),
  };
}

function ownerOf({ accounts }: World['records'], { access_right }: Site): string | undefined {
  const { granting_user, target_user_id } = access_right;
  return granting_user?.name ?? accounts.get(target_user_id)?.display_name;
}

/** Somebody else's site: its chat may only be read. */
export const isReadOnly = ({ access_right }: Site): boolean => access_right.status !== 'OWNED';

export function say(world: World, siteId: number, message: Omit<ChatMessage, 'timestamp'>): void {
  const chat = world.records.chats.get(siteId);
  // What is sent once more after a broken connection is there already.
  const known = chat.messages.find(({ id }) => id === message.id);
  const said = known ?? { ...message, timestamp: world.now() };
  if (!known) chat.messages.push(said);
  for (const tell of chat.listeners) tell('message', { agent_id: siteId, ...said });
}

export function setStatus(world: World, site: Site, status: Site['chat_status']): void {
  const chat = world.records.chats.get(site.id);
  site.chat_status = status;
  chat.last_status_change = new Date(world.now()).toISOString();
  for (const tell of chat.listeners) tell('status', { agent_id: site.id, status });
}

export const records = {
  supportReadsFor: () => 4000,
  chats: (world: World) => new LazyMap((siteId: number) => begin(world, siteId)),
};
