import type { AgentState } from '@/domain/sites/agentState';
import { inject } from '@/platform/injector';

/** Equal ranks are told apart by the text. */
type Key = [rank: number, text: string];

const CHATS_IN_NEED = ['PENDING', 'WAITING_OPERATOR'];

/** What a site is sorted by, by the name that is stored for the user. */
const keys: Record<string, (site: AgentState) => Key> = {
  display_name: (site) => [0, site.displayName.toLowerCase()],
  creation_time: (site) => [0, site.creationTime ?? ''],
  'status.last_change': (site) => [0, site.status.lastChange ?? ''],
  discovered_issues_count: (site) => [site.discoveredIssuesCount ?? 0, ''],
};

export const CHAT = 'activeChat.status';

/** Chats that need an operator always come first; the direction is that of their waiting times. */
function chatKey({ id }: AgentState): Key {
  const chat = inject('agentService').getAgent(id)?.activeChat;
  const waits = chat && 'last_status_change' in chat ? (chat.last_status_change ?? '') : '';
  if (CHATS_IN_NEED.includes(chat?.status ?? '')) return [0, waits];
  return chat?.status === 'WAITING_CUSTOMER' ? [1, waits] : [2, ''];
}

export function sorted(
  sites: readonly AgentState[],
  sortBy: string,
  sortDesc: boolean,
): AgentState[] {
  const isByChat = sortBy === CHAT;
  const keyOf = isByChat ? chatKey : (keys[sortBy] ?? keys.display_name);
  const direction = sortDesc ? -1 : 1;
  return sites
    .map((site) => ({ site, key: keyOf?.(site) ?? [0, ''] }) as const)
    .sort(({ key: [rank, text] }, { key: [otherRank, otherText] }) => {
      if (rank !== otherRank) return (rank - otherRank) * (isByChat ? 1 : direction);
      return text === otherText ? 0 : text < otherText ? -direction : direction;
    })
    .map(({ site }) => site);
}
