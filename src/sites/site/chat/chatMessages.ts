export interface ChatMessage {
  /** Given by whoever writes it, so that it counts once however often it is sent. */
  id: string;
  /** Milliseconds since 1970. */
  timestamp: number;
  user: string;
  is_operator: boolean;
  text: string;
  /** Of one's own: the service has not taken it yet, or never will. */
  state?: 'SENDING' | 'REFUSED';
}

/** What is said about one site. */
export interface Conversation {
  siteId: number;
  isReadOnly: boolean;
  /** On a computer a chat can be put out of sight, and goes on. */
  isInSight: boolean;
  messages: readonly ChatMessage[];
  /** "PENDING", "WAITING_CUSTOMER" or "WAITING_OPERATOR"; "NO_CHAT" once it is solved. */
  status: string;
  /** The service has ended it. */
  onError: () => void;
}

/** A message that came in takes the place of what was sent. */
export function withMessage(
  messages: readonly ChatMessage[],
  message: ChatMessage,
): readonly ChatMessage[] {
  return messages.some(({ id }) => id === message.id)
    ? messages.map((known) => (known.id === message.id ? message : known))
    : [...messages, message];
}

/** After a broken connection: what the service knows, and what it has not heard yet. */
export function withHistory(
  messages: readonly ChatMessage[],
  history: readonly ChatMessage[],
): readonly ChatMessage[] {
  const known = new Set(history.map(({ id }) => id));
  return [...history, ...messages.filter(({ id, state }) => state && !known.has(id))];
}
