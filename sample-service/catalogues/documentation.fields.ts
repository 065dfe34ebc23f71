import type { Device } from '../devices/devices.records';

const page = (name: string, id: number) => ({
  asset_url: `https://documentation.sample.test/${name.toLowerCase()}/asset/${id}`,
  integration: { name },
});

/** Somebody has begun with what matters most, in two systems. */
export const deviceFields = ({ id, importance }: Device) => ({
  documentation_system: () =>
    importance === 'VITAL' ? [page('ITGLUE', id), page('CONNECTWISE-DOC', id)] : [],
});
