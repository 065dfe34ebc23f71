/** Values of sites that have a panel with more about them. */
export const BUFFERBLOAT = 'agent_performance/bufferbloat';
export const DHCP_REQUESTS = 'agent_performance/dhcp/request-rate';
export const IP_CONFLICT = 'agent-network-issues/ip-conflict-status';
