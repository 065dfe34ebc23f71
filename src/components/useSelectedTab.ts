import { useEffect, useEffectEvent } from 'react';
import { $localStorage } from '@/platform/localStorage';
import { rootScope } from '@/platform/rootScope';
import { useAddressParams } from './useAddressParams';

declare module '@/platform/rootScope' {
  interface RootEvents {
    /** Opens another tab of the screen. */
    switchMenuTab: [{ menu: string }];
    /** Another tab was opened. */
    menuTabChanged: [{ menu: string }];
  }
}

/**
 * The tab of a screen: the one that the address names in `tab`, else the one that this person saw last,
 * if it is stored. The screen's state declares `tab` as a dynamic parameter.
 */
export function useSelectedTab<Tab extends string>(
  tabs: readonly Tab[],
  defaultTab: Tab,
  storageKey?: string,
): [selected: Tab, select: (tab: Tab) => void] {
  const [{ tab: addressed }, changeAddress] = useAddressParams();
  const remembered = storageKey && $localStorage.getObject<unknown>(storageKey, undefined, true);
  const selected =
    tabs.find((tab) => tab === addressed) ?? tabs.find((tab) => tab === remembered) ?? defaultTab;

  useEffect(() => {
    if (addressed !== selected) changeAddress({ tab: selected });
    if (storageKey) $localStorage.setObject(storageKey, selected, true);
  }, [addressed, selected, changeAddress, storageKey]);

  function select(tab: Tab) {
    changeAddress({ tab });
    rootScope.$broadcast('menuTabChanged', { menu: tab });
  }
  const switchTo = useEffectEvent(({ menu }: { menu: string }) => {
    const tab = tabs.find((one) => one === menu);
    if (tab) select(tab);
  });
  useEffect(() => rootScope.$on('switchMenuTab', (asked) => switchTo(asked)), []);

  return [selected, select];
}
