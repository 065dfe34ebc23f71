import { expect, it } from 'vitest';
import type { Feature, Parts } from '@/platform/feature';

const modules = import.meta.glob<Feature>('../../**/*.module.ts', {
  eager: true,
  import: 'feature',
});
const parts = import.meta.glob<Parts>('../../**/*.parts.ts', { eager: true, import: 'parts' });

it('each screen of a site stands below one of its tabs, or names it', () => {
  const tabs = Object.values(parts).flatMap(({ siteTabs = [] }) =>
    siteTabs.map((tab) => tab.state),
  );
  const screens = Object.values(modules)
    .flatMap(({ states = [] }) => states)
    // Devices and the security of a site have tabs of their own.
    .filter(({ name }) => /^app\.agent\.(?!(detail|security)\b)/.test(name));
  const isAtHome = (name: string, siteTab?: string) =>
    siteTab
      ? tabs.includes(siteTab)
      : // All of them stand below the dashboard, so that one has to be named.
        tabs.some((tab) => tab !== 'app.agent' && `${name}.`.startsWith(`${tab}.`));
  expect(screens.length).toBeGreaterThan(0);
  expect(screens.filter(({ name, siteTab }) => !isAtHome(name, siteTab))).toEqual([]);
});
