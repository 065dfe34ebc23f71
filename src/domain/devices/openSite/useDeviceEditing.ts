import { useEffect } from 'react';
import { inject } from '@/platform/injector';

/** Keeps the devices as they are while something is asked or saved that a reload would overwrite. */
export async function whileEditing<Value>(run: () => Promise<Value>): Promise<Value> {
  const stop = startEditing();
  try {
    return await run();
  } finally {
    stop();
  }
}

/** The same for as long as the screen that calls it edits a device. */
export function useDeviceEditing(isEditing = true): void {
  useEffect(() => (isEditing ? startEditing() : undefined), [isEditing]);
}

function startEditing(): () => void {
  const { editors } = inject('deviceService').data;
  const editor = {};
  editors.add(editor);
  return () => void editors.delete(editor);
}
