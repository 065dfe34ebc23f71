/*
 * Translates between the address of the open site's device list and the options chosen for it. On
 * reading, one preset flag replaces the whole address, so its search and filters are ignored; on
 * writing, all three flags go out as false, or the next read would fall back to the preset.
 */
import type { RawParams } from '@uirouter/core';
import {
  type ListChoices,
  readListAddress,
  type SearchedListOptions,
  writeListAddress,
} from './listAddress';

/** Other screens lead to these devices; they hold until a person chooses something else. */
interface Preset {
  display_vital?: boolean;
  display_offline?: boolean;
  display_online?: boolean;
}

const withoutPreset: Required<Preset> = {
  display_vital: false,
  display_offline: false,
  display_online: false,
};

export const readAddress = (address: RawParams, choices: ListChoices): SearchedListOptions =>
  readListAddress(presetOf(address) ?? address, choices);

export const writeAddress = (options: SearchedListOptions, choices: ListChoices): RawParams => ({
  ...withoutPreset,
  ...writeListAddress(options, choices),
});

function presetOf({ display_vital, display_offline, display_online }: Preset) {
  // Offline wins over online when both flags are set.
  if (!display_vital && !display_offline && !display_online) return undefined;
  return {
    search: '',
    filter: [],
    category: display_vital ? 'important' : '',
    status: display_offline ? 'offline' : display_online ? 'online' : '',
  };
}
