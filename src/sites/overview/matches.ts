import type { AgentState } from '@/store/agentState';

/** Whether a text stands in what people know a site by. */
export function matches(text: string): (site: AgentState) => boolean {
  const searched = text.toLowerCase();
  return ({ displayName, organization, keeper, ipAddress, hwAddress, installationInfo }) =>
    [
      displayName,
      organization?.name,
      keeper?.name,
      ipAddress,
      hwAddress,
      installationInfo?.customerId,
      installationInfo?.email,
    ].some((value) => value?.toLowerCase().includes(searched));
}
