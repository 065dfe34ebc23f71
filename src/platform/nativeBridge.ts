export type InAppBrowserOptions = Partial<
  Record<'location' | 'clearcache' | 'toolbar' | 'enableviewportscale', 'yes' | 'no'>
>;

interface SafariView {
  isAvailable(): Promise<boolean>;
  show(
    options: { url: string; readerMode: boolean },
    onEvent: (event: 'opened' | 'loaded' | 'closed') => void,
  ): void;
}

/** Fails for a name that it does not hold. */
interface KeyStore {
  get(name: string): Promise<string>;
  set(name: string, value: string): Promise<void>;
  remove(name: string): Promise<void>;
}

interface NetworkInformation {
  isOffline(): boolean;
  onChange(listener: (change: 'online' | 'offline') => void): void;
}

/** Keeps a file on the phone and asks with which application to open it. */
interface FileOpener {
  saveAndOpen(file: Blob, name: string): Promise<void>;
}

/** Files on the phone, such as a picture that somebody chose. Fails for a path that isn't there. */
interface FileSystem {
  read(path: string): Promise<Blob>;
}

interface PushedThing {
  agent_id?: number;
  device_id?: number;
  message_type?: string;
}

/** What a phone was told while the application was open, or what somebody tapped to open it. */
export interface PushNotification {
  title?: string;
  message?: string;
  /** Android has what it is about in a record of its own. */
  additionalData?: (PushedThing & { foreground?: unknown; custom?: PushedThing | null }) | null;
}

interface PushPlugin {
  /**
   * Settles with the token by which the phone can be told. The latest listener takes the place of the one
   * before.
   */
  register(
    options: Record<string, string>,
    onNotification: (notification: PushNotification) => void,
  ): Promise<string>;
}

/** What the native shell offers the page. Which plugins there are depends on the device. */
export interface NativeBridge {
  /** Plugins answer once this has settled. */
  ready: Promise<unknown>;
  isTablet?: boolean;
  inAppBrowser?: { open(url: string, target: '_system', options?: InAppBrowserOptions): void };
  safariView?: SafariView;
  keyStore?: KeyStore;
  statusBar?: { setColor(color: string): void };
  keyboard?: { close?(): void; showAccessoryBar?(isVisible: boolean): void };
  screenOrientation?: { lock(orientation: 'portrait'): Promise<void>; unlock(): void };
  accessibility?: { followSystemTextZoom(isUsed: boolean): void };
  splashScreen?: { hide(): void };
  networkInformation?: NetworkInformation;
  networkInterface?: { getIpAddress(): Promise<string> };
  macAddress?: { getMacAddress(): Promise<string> };
  clipboard?: { copy(text: string): Promise<void> };
  fileOpener?: FileOpener;
  fileSystem?: FileSystem;
  push?: PushPlugin;
}

declare global {
  interface Window {
    tarvexNative?: NativeBridge;
    TarvexNative?: NativeBridge;
    tarvexBridge?: NativeBridge;
    /** The container of the newer shells; it exists in browsers too. */
    tarvexRuntime?: { isNative(): boolean };
  }
}

/** The shell puts it into the page ahead of every script, under a name that depends on its age. */
export function nativeBridge(page: Window = window): NativeBridge | undefined {
  return page.tarvexNative ?? page.TarvexNative ?? page.tarvexBridge;
}

export function runsInNativeRuntime(page: Window = window): boolean {
  return page.tarvexRuntime?.isNative() ?? false;
}

/** Settles at once where there is no native shell to wait for. */
export async function platformReady(): Promise<void> {
  await nativeBridge()?.ready;
}
