import type { WaitingAgent } from '@/network/discovery/discoveryService';
import { isIpAddress, isPort } from '@/platform/networkAddress';

/** Where a collector answers on its own network. What is no plain address leads nowhere. */
export function ownPageOf({
  private_ip,
  port,
}: Pick<WaitingAgent, 'private_ip' | 'port'>): string | undefined {
  return isIpAddress(String(private_ip)) && isPort(String(port))
    ? `http://${private_ip}:${port}`
    : undefined;
}
