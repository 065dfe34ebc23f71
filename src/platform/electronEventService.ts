/*
 * Carries events between the application and a desktop shell through functions on window. An event
 * from the shell goes to the listeners in the order they were added, then liveChanged is called.
 * In the other direction, calls pass straight to the functions that the shell has set.
 */
import { liveChanged } from './live';

declare module '@/platform/injector' {
  interface Services {
    electronEventService: ElectronEventService;
  }
}

type ShellCommand = 'appReady' | 'exception' | 'LOGOUT' | 'update-and-restart';
export type ShellEvent = 'UPDATE_READY' | 'ERROR_UPDATE' | 'UPDATE_DONE';
type ShellListener = (type: ShellEvent, data?: unknown) => void;

declare global {
  interface Window {
    /** Set by the desktop shell. */
    isTarvexElectron?: boolean;
    sendEventToElectron?: (type: ShellCommand, data?: unknown) => void;
    sendFileToElectron?: (data: BufferSource, options: { fileName: string }) => void;
    /** Set for the desktop shell to call. */
    sendEventToWebapp?: ShellListener;
  }
}

export function isInDesktopShell(): boolean {
  return Boolean(window.isTarvexElectron);
}

type ElectronEventService = ReturnType<typeof createElectronEventService>;

/** The bridge to the desktop shell; without a shell, what is sent goes nowhere. */
export function createElectronEventService() {
  const listeners: ShellListener[] = [];
  const service = {
    addEventListener(listener: ShellListener): void {
      listeners.push(listener);
    },
    sendEventToApplication(type: ShellEvent, data?: unknown): void {
      for (const listener of listeners) listener(type, data);
      liveChanged();
    },
    sendEventToElectron(type: ShellCommand, data?: unknown): void {
      // Looked up at each call, so a shell that sets its function later is still reached.
      window.sendEventToElectron?.(type, data);
    },
    sendFileToElectron(data: BufferSource, options: { fileName: string }): void {
      window.sendFileToElectron?.(data, options);
    },
  };
  // Works detached because the method uses no "this". Creating another service replaces this
  // function, and the shell then reaches the newer one.
  window.sendEventToWebapp = service.sendEventToApplication;
  return service;
}
