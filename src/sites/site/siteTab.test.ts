import { expect, it } from 'vitest';
import { type Feature, installParts, type Parts } from '@/platform/feature';
import type { SiteTab } from './siteTab';

const modules = import.meta.glob<Feature>('../../**/*.module.ts', {
  eager: true,
  import: 'feature',
});
const parts = import.meta.glob<Parts>('../../**/*.parts.ts', { eager: true, import: 'parts' });

it('each screen of a site belongs to one of its tabs', () => {
  installParts(Object.values(parts));
  const tabs = Object.values(parts).flatMap(({ siteTabs = [] }) => siteTabs);
  const screens = Object.values(modules)
    .flatMap(({ states = [] }) => states.map(({ name }) => name))
    // Devices and the security of a site have tabs of their own.
    .filter((name) => /^app\.agent\.(?!(detail|security)\b)/.test(name));
  // All of them stand below the dashboard, which has only those that it names.
  const isBelow = (screen: string, state: string) =>
    state !== 'app.agent' && `${screen}.`.startsWith(`${state}.`);
  const belongs = (screen: string, { state, alsoActiveIn }: SiteTab) =>
    isBelow(screen, state) || alsoActiveIn?.includes(screen);
  expect(screens.length).toBeGreaterThan(0);
  for (const screen of screens) {
    expect([screen, tabs.filter((tab) => belongs(screen, tab)).length]).toEqual([screen, 1]);
  }
});
