/*
 * Runs a live ping while isOpen is true and gives the component the replies and how the ping
 * ended. Completion arrives as a root event, failure through the listener.
 */
import { useEffect, useState } from 'react';
import type { PingReply } from '@/network/diagnostics/agentWebSocketService';
import { sessionLifetime } from '@/platform/lifetime';
import { rootScope } from '@/platform/rootScope';
import { runLivePing } from './runLivePing';

/** Pings for as long as its window is open. */
export function useLivePing(siteId: number, address: string, isOpen: boolean) {
  const [replies, setReplies] = useState<readonly PingReply[]>([]);
  const [end, setEnd] = useState<'completed' | 'failed'>();
  useEffect(() => {
    if (!isOpen) return;
    const dialog = new AbortController();
    // Whichever ends first, the dialog or the session, ends the ping.
    const lifetime = AbortSignal.any([dialog.signal, sessionLifetime.signal]);
    const stopListening = rootScope.$on('PingSessionCompleted', () => setEnd('completed'));
    void runLivePing({ siteId, address }, lifetime, {
      onReplies: setReplies,
      onFailed: () => setEnd('failed'),
    });
    // Also runs when the site or address changes, so the old ping is aborted before the next one
    // starts.
    return () => {
      stopListening();
      dialog.abort();
    };
  }, [siteId, address, isOpen]);
  return { replies, end };
}
