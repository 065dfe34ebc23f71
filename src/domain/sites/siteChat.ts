/** A support chat about one site. */
export interface ActiveChat {
  agent: { id: number };
  /** "PENDING", "WAITING_CUSTOMER", "WAITING_OPERATOR" or "NO_CHAT". */
  status: string;
  last_status_change?: string;
  isOnPending?: boolean;
  isOnWaitingCustomer?: boolean;
  isOnWaitingOperator?: boolean;
}

/** The site's latest chat, marked with where it stands. */
export function activeChatOf(siteId: number, chats: ActiveChat[]): ActiveChat | { status: '' } {
  const chat = chats.findLast(({ agent }) => agent.id === siteId);
  if (!chat) return { status: '' };
  return Object.assign(chat, {
    isOnPending: chat.status === 'PENDING',
    isOnWaitingCustomer: chat.status === 'WAITING_CUSTOMER',
    isOnWaitingOperator: chat.status === 'WAITING_OPERATOR',
  });
}
