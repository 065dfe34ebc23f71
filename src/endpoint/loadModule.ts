import * as React from 'react';
import * as ReactDOM from 'react-dom';
import { tarvexFrontendHost } from '@/api/host/tarvexFrontendHost';
import { loadScript } from '@/platform/loadScript';
import { moduleAddress } from './moduleAddress';

/** Libraries by name and version, as modules that are built apart ask for them. */
type SharedLibraries = Record<
  string,
  Record<string, { get(): Promise<() => unknown>; from: string; loaded: boolean }>
>;

/** What the entry script of a module puts into the page. */
interface RemoteContainer {
  init(shared: SharedLibraries): unknown;
  get(name: string): Promise<() => unknown>;
}

const share = (library: { version: string }) => ({
  [library.version]: { get: async () => () => library, from: 'tarvex-app', loaded: true },
});
/** The hooks of React work only where all share one copy of it, and the session is found only in one registry. */
const shared: SharedLibraries = {
  react: share(React),
  'react-dom': share(ReactDOM),
  'tarvex-frontend-host': share(tarvexFrontendHost),
};

/** A part of a feature that is built and deployed apart from the application. */
export async function loadModule<Exposed>(module: string, name: string): Promise<Exposed> {
  try {
    const { remoteName, address } = moduleAddress(module);
    const page = window as unknown as Record<string, RemoteContainer | undefined>;
    if (!page[remoteName]) await loadScript(address);
    const container = page[remoteName];
    if (!container) throw new Error(`${address} brought no "${remoteName}"`);
    await container.init(shared);
    return (await container.get(name))() as Exposed;
  } catch (error) {
    console.error('Error loading module:', error);
    throw error;
  }
}
