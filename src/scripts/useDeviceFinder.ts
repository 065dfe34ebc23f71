/*
 * Keeps what people typed apart from what is searched for. `search` updates `wanted` every time
 * but `asked` only when the input is worth a search; until then the reply belongs to the earlier
 * question.
 */
import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import type { DeviceFilter } from '@/requests/devices/deviceFilters';
import { devicesForScripts, isWorthSearching } from './foundDevices';

/** Searches devices that a script can run on, while people type. */
export function useDeviceFinder({ isOwned }: { isOwned: boolean }) {
  const [wanted, want] = useState({ text: '', filters: [] as readonly DeviceFilter[] });
  const [asked, ask] = useState(wanted);
  const reply = useAnswer(devicesForScripts(asked.text, asked.filters, { isOwned }), {
    keepsFormer: true,
  });

  function search(text: string, filters: readonly DeviceFilter[]): void {
    const next = { text: text.trim(), filters };
    // The field keeps the text untrimmed, or a space between two words would vanish while typing.
    want({ text, filters });
    if (isWorthSearching(next.text, filters)) ask(next);
  }

  return { wanted, asked, reply, search };
}

export type DeviceFinder = ReturnType<typeof useDeviceFinder>;
