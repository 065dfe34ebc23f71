import { useWrite } from '@/api/useWrite';
import { resolveConversation } from './talk';
import './chat.texts';

/** Tells support that the matter is settled; what the chat shows ends once that was taken. */
export function useResolving(siteId: number, onResolved: () => void) {
  const { run, isBusy } = useWrite(() => resolveConversation(siteId), {
    failed: 'CHAT.NOT_SOLVED',
  });
  return { isBusy, resolve: async () => (await run()) && onResolved() };
}
