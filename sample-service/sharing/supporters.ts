const logo = (letter: string, color: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64"><rect width="64" height="64" rx="14" fill="${color}"/><text x="32" y="43" font-family="sans-serif" font-size="32" font-weight="600" text-anchor="middle" fill="white">${letter}</text></svg>`,
  )}`;

/** Teams that an owner can switch on for a site. Their desks accept by themselves. */
export const supportTeams = [
  { name: 'Tarvex', logo: logo('T', '#1f67a3'), user: { name: 'support@tarvex.example' } },
  {
    name: 'Northline night desk',
    logo: logo('N', '#28606b'),
    user: { name: 'desk@northline.test' },
  },
] as const;

/** Makers of devices; those with a user give support through the service. */
export const makers = [
  { name: 'Axis', user: { name: 'support@axis.test' } },
  { name: 'Netgear', user: { name: 'support@netgear.test' } },
  { name: 'APC' },
  { name: 'Yealink', user: { name: 'help@yealink.test' } },
] as const;

/** Users of the service who work for other companies. */
export const outsiders = [
  'ines.carvalho@sample.test',
  'k.fischer@fischer-av.test',
  'lena@doorworks.test',
  'sam@brightwire.test',
];
