import { useAnswer } from '@/components/useAnswer';
import { graphqlHandler } from '@/handlers/graphqlHandler';
import { inject } from '@/platform/injector';
import { after } from '@/platform/lifetime';
import { summarizeDevices } from './deviceSummary';

/** Who ticks one device after another waits for the last one only: thousands of them are megabytes. */
const PAUSE = 300;

/** What the selected devices have in common, asked anew for each selection. */
export function useDeviceSummary(deviceIds: readonly number[]) {
  const selection = String(deviceIds);
  const { answer, isLoading, hasFailed, askAgain } = useAnswer(
    selection ? [selection] : undefined,
    async (lifetime) => {
      await new Promise<void>((resolve) => after(PAUSE, resolve, lifetime));
      try {
        const { data } = await graphqlHandler.getDevicesInformation([...deviceIds], lifetime);
        return { selection, summary: summarizeDevices(data.devices.data) };
      } catch (error) {
        if (!lifetime.aborted) inject('tvxPopup').error();
        throw error;
      }
    },
  );
  if (!selection) return { summary: summarizeDevices([]), hasFailed: false, askAgain };
  return {
    /** Absent until the answer for this very selection is there. */
    summary: answer?.selection === selection ? answer.summary : undefined,
    hasFailed: hasFailed && !isLoading,
    askAgain,
  };
}
