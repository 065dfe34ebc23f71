import type { Device } from '@/domain/devices/Device';
import type { Outlet } from '@/domain/devices/outlets/outlets';
import type { OutletInput } from '@/requests/devices/deviceRecord';

/** Which of its outlets has which setting. */
export function sonySettings({ outlet }: Pick<Device, 'outlet'>) {
  const outlets = Object.values(outlet);
  const zone = outlets.find(({ type }) => type === 'AV_ZONE');
  const av = outlets.find(({ details }) => details?.possible_inputs?.length);
  const video = outlets.find(({ details }) => details?.hdmi);
  const sound = outlets.find(({ details }) => details?.volume !== undefined);
  return {
    zone: zone && { id: zone.id, power: zone.power ?? undefined },
    av: av && inputsOf(av, av.details?.possible_inputs),
    video: video && inputsOf(video, video.details?.hdmi?.available),
    sound: sound && soundOf(sound),
  };
}

export interface Inputs {
  outletId: string;
  available: OutletInput[];
  current: OutletInput | undefined;
}

function inputsOf({ id, details }: Outlet, inputs: OutletInput[] | null | undefined): Inputs {
  const available = inputs ?? [];
  const current = available.find((input) => input.id === details?.input_id);
  return { outletId: id, available, current };
}

export interface Sound {
  outletId: string;
  volume: number | string;
  from: number | undefined;
  to: number | undefined;
  isMuted: boolean | undefined;
}

const soundOf = ({ id, details }: Outlet): Sound => ({
  outletId: id,
  volume: details?.volume ?? 0,
  from: details?.min_volume,
  to: details?.max_volume,
  isMuted: details?.mute,
});

/**
 * Asked for each key that is pressed; an emptied field counts as 0. What is too low may grow with the
 * next key, so that is judged at the end.
 */
export const takesVolume = (typed: string, { from, to }: Pick<Sound, 'from' | 'to'>): boolean =>
  from !== undefined && to !== undefined && !/\s/.test(typed) && Number(typed) <= to;
