/** Values of sites that have a panel with more about them. */
export const BUFFERBLOAT = 'agent_performance/bufferbloat';
export const DHCP_REQUESTS = 'agent_performance/dhcp/request-rate';
export const IP_CONFLICT = 'agent-network-issues/ip-conflict-status';

/** The panel of the grade has more about these, too. */
export const LOSS_UNDER_LOAD = 'agent_performance/loaded-packet-loss';
export const LOSS_AT_REST = 'agent_performance/unloaded-packet-loss';
