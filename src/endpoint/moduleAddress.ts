import { pageQuery } from '@/platform/pageQuery';
import { settings } from '@/platform/settings';

interface RemoteModule {
  /** The name under which its script puts itself into the page. */
  remoteName: string;
  version: string;
  /** Where it is, if not beside the portal. */
  remoteUrl?: string;
}

declare global {
  interface Window {
    /** Further modules of a deployment, or single fields of those that are known. */
    microfrontendOverrides?: Record<string, Partial<RemoteModule>>;
  }
}

const ENTRY = 'moduleEntry.js';
const VERSION = /^[a-z\d][\w.-]*$/i;

const builtIn: Record<string, RemoteModule> = {
  endpoint: { remoteName: 'Endpoint', version: 'v3' },
};

/** The script that brings a module. The page's address may name another version or place of it. */
export function moduleAddress(
  name: string,
  query: URLSearchParams = pageQuery,
): { remoteName: string; address: string } {
  const modules = { ...builtIn, ...window.microfrontendOverrides };
  const { remoteName, version, remoteUrl } = { ...builtIn[name], ...modules[name] };
  if (!remoteName) throw new Error(`There is no module "${name}"`);

  const places = Object.values(modules).flatMap((module) => module.remoteUrl ?? []);
  const base = trusted(query.get(`${name}RemoteSrc`), places) ?? remoteUrl;
  if (base) return { remoteName, address: `${base}/${ENTRY}` };

  const wanted = query.get(`${name}Version`) ?? '';
  const path = `module/${name}/${VERSION.test(wanted) ? wanted : version}/${ENTRY}`;
  return { remoteName, address: `${portalOrigin()}/${path}` };
}

/** Whoever sends a link must not choose whose script runs here. */
function trusted(address: string | null, places: string[]): string | undefined {
  if (!address || !/^https?:/.test(address) || !URL.canParse(address)) return undefined;
  const origins = [location.origin, ...[...settings.MODULE_HOSTS, ...places].map(originOf)];
  return origins.includes(originOf(address)) ? address : undefined;
}

const originOf = (address: string) => new URL(address, location.href).origin;

/** A page on this very machine has no modules beside it. */
function portalOrigin(): string {
  const isHere = location.origin.startsWith('http://localhost');
  return originOf((isHere && settings.DEVELOPMENT_PORTAL_URL) || location.origin);
}
