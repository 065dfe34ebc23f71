/** What an API key opens. Any other is refused. */
const ACCOUNTS: Record<string, readonly string[]> = {
  sample: ['549236', '671002', '700315'],
  single: ['671002'],
};

export const ORGANIZATIONS = [
  { id: '549236', name: 'Alder Networks', api_enabled: true },
  { id: '671002', name: 'Harbour Group', api_enabled: true },
  { id: '700315', name: 'Old Lab', api_enabled: false },
];

/**
 * 700315 has no entry: its list of networks is empty, and so no choice from it can be stored.
 */
const NETWORKS: Record<string, { id: string; name: string }[]> = {
  '549236': [
    { id: 'N_24329156', name: 'Front of house' },
    { id: 'N_24329157', name: 'Back office' },
    { id: 'N_24329158', name: 'Car park' },
  ],
  '671002': [{ id: 'N_51100200', name: 'Quay offices' }],
};

/**
 * Undefined for an unknown key, which is how `soundKey` tells it from a good one. `single` gives
 * only Harbour Group.
 */
export const organizationsOf = (key: string) => {
  const open = ACCOUNTS[key];
  return open && ORGANIZATIONS.filter(({ id }) => open.includes(id));
};

export const networksOf = (organization: string) => NETWORKS[organization] ?? [];
