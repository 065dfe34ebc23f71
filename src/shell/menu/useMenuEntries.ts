/*
 * Joins the flags in the store, the current user and the router's state into the entries to draw
 * and the one to mark as open.
 */
import { useCurrentStateAndParams } from '@uirouter/react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/domain/core/store';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { visibleEntries } from './visibleEntries';

/** What the side menu offers, and which of it is open. */
export function useMenuEntries() {
  const flags = useSelector(({ side_menu }: RootState) => side_menu.items);
  const entries = useLive(() => visibleEntries(flags, inject('userService').getUser()));
  const { name: openState = '' } = useCurrentStateAndParams().state;
  // The added dots make whole segments match: 'app.agent.devices' opens an entry for 'app.agent',
  // 'app.agents' doesn't.
  const open = entries.find(({ state }) => `${openState}.`.startsWith(`${state}.`));
  return { flags, entries, openState, open };
}
