/*
 * Boils a list of ping replies down to the best, average and worst delay and the share lost, each
 * to one decimal.
 */
import type { PingReply } from '@/network/diagnostics/agentWebSocketService';

const rounded = (value: number) => Math.round(value * 10) / 10;

/** What the replies say together, in milliseconds; nothing where none came back. */
export function pingFigures(replies: readonly PingReply[]) {
  // A reply without a delay still counts in replies.length: delays 10 and 20 out of three replies
  // give avg 15 and packet_loss 33.3.
  const delays = replies.flatMap(({ rtd }) => rtd ?? []);
  const sum = delays.reduce((all, delay) => all + delay, 0);
  // With no delays Math.min would give Infinity and the average NaN.
  const answered = delays.length > 0;
  return {
    best: answered ? rounded(Math.min(...delays)) : undefined,
    avg: answered ? rounded(sum / delays.length) : undefined,
    worst: answered ? rounded(Math.max(...delays)) : undefined,
    /** Percent. */
    packet_loss:
      replies.length > 0 ? rounded((1 - delays.length / replies.length) * 100) : undefined,
  };
}
