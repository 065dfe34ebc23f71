/*
 * Finds the ping address of a site, connects to it and hands on the growing list of replies,
 * connecting again after a pause when the connection fails. The lifetime signal governs all of it:
 * once aborted, the connection is closed, no further attempt starts and onFailed stays silent.
 */
import { isGivenUp, logFailure } from '@/api/failure';
import type { PingReply } from '@/network/diagnostics/agentWebSocketService';
import { inject } from '@/platform/injector';
import { runAfter } from '@/platform/lifetime';
import { track } from '@/platform/track';
import { findPingAddress, forgetPingAddress } from './pingSession';

/**
 * Counts the first connection too: ten tries fail, each followed by a pause, before onFailed is
 * called.
 */
const ATTEMPTS = 10;
const PAUSE = 2000;

interface PingTarget {
  siteId: number;
  address: string;
}

interface PingListener {
  /** All replies so far; a line that broke begins anew. */
  onReplies(replies: readonly PingReply[]): void;
  onFailed(): void;
}

/** Pings a device from its site's collector until all replies are there or the lifetime ends. */
export async function runLivePing(
  { siteId, address }: PingTarget,
  lifetime: AbortSignal,
  { onReplies, onFailed }: PingListener,
): Promise<void> {
  const pings = inject('agentWebSocketService');

  async function connect(url: string, attempts: number): Promise<void> {
    if (lifetime.aborted) return;
    if (attempts <= 0) {
      // Dropping the saved address makes the next run open a new session instead of failing on the
      // same one.
      forgetPingAddress(siteId);
      onFailed();
      return;
    }
    const replies: PingReply[] = [];
    try {
      await pings.connectToTheAgent(url, address, (reply) => {
        replies.push(reply);
        // A copy, because replies is pushed to in place and React skips a state update that brings
        // the same array.
        onReplies([...replies]);
      });
    } catch {
      if (lifetime.aborted) return;
      console.error(`RTD connection error, retry in ${PAUSE}`);
      // Not awaited, so runLivePing settles after the first try and later ones speak through the
      // listener alone.
      runAfter(PAUSE, () => void connect(url, attempts - 1), lifetime);
    }
  }

  try {
    const url = await findPingAddress(siteId);
    track('DEVICE_PING_DEVICE', { status: 'success' });
    // Set before connecting, so that an abort in the middle of it closes the connection. A signal
    // that is already aborted fires no event, which is why connect checks it first.
    lifetime.addEventListener('abort', pings.close, { once: true });
    await connect(url, ATTEMPTS);
  } catch (error) {
    if (isGivenUp(error)) return;
    logFailure('The device can not be pinged', error);
    track('DEVICE_PING_DEVICE', { status: 'error' });
    if (!lifetime.aborted) onFailed();
  }
}
