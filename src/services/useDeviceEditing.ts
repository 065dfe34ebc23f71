import { useEffect } from 'react';
import { inject } from '@/platform/injector';

/**
 * Keeps the devices as they are for as long as the screen that calls it edits one of them: a reload
 * would overwrite the edit.
 */
export function useDeviceEditing(isEditing = true): void {
  useEffect(() => {
    if (!isEditing) return;
    const { editors } = inject('deviceService').data;
    const editor = {};
    editors.add(editor);
    return () => void editors.delete(editor);
  }, [isEditing]);
}
