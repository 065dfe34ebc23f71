const named = (...names: string[]) =>
  Object.fromEntries(names.map((name, index) => [index + 1, { name }]));

/** What raises a device's alerts, and the ways in which they are told. */
export const ALERT_OPTIONS = {
  action: named('E-mail', 'Mobile'),
  event: named(
    'Device went offline',
    'Device is back online',
    'Device back after a long time',
    'TCP service changed',
    'High round-trip delay',
    'Configuration changed',
    'Configuration misaligned',
  ),
};
