import { useRef } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { runAfter } from '@/platform/lifetime';
import type { DeviceRecord } from '@/requests/devices/deviceRecord';
import { graphqlHandler } from '@/requests/search/graphqlHandler';
import { type DeviceSummary, summarizeDevices } from './deviceSummary';

interface Answer {
  selection: string;
  devices: DeviceRecord[];
  summary: DeviceSummary;
}

/** For writes that change what a selection has in common. */
export const deviceSummary = { key: ['deviceSummary'] };

/** Who ticks one device after another waits for the last one only. */
const PAUSE = 200;

/** What the selected devices have in common, worked out anew for each selection. */
export function useDeviceSummary(deviceIds: readonly number[]) {
  const selection = String(deviceIds);
  const known = useRef<Answer>(undefined);
  const question = {
    key: [...deviceSummary.key, selection],
    async ask(lifetime: AbortSignal): Promise<Answer> {
      await new Promise<void>((resolve) => runAfter(PAUSE, resolve, lifetime));
      const isAskedAgain = known.current?.selection === selection;
      const devices = await readDevices(
        deviceIds,
        isAskedAgain ? [] : (known.current?.devices ?? []),
        lifetime,
      );
      return { selection, devices, summary: summarizeDevices(devices) };
    },
  };
  const { answer, isLoading, hasFailed, askAgain } = useAnswer(selection ? question : undefined);
  if (answer) known.current = answer;
  if (!selection) return { summary: summarizeDevices([]), hasFailed: false, askAgain };
  return {
    summary: answer?.summary,
    hasFailed: hasFailed && !isLoading,
    askAgain,
  };
}

/** Thousands of devices are megabytes: those that stay selected are not read once more. */
async function readDevices(
  deviceIds: readonly number[],
  known: readonly DeviceRecord[],
  lifetime: AbortSignal,
): Promise<DeviceRecord[]> {
  const missing = new Set(deviceIds);
  const kept = known.filter(({ id }) => missing.delete(id));
  if (missing.size === 0) return kept;
  const { data } = await graphqlHandler.getDevicesInformation([...missing], lifetime);
  return [...kept, ...data.devices.data];
}
