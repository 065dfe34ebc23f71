import { areScriptsInReach } from './loadPageAgain';

let isOneMissing = false;
/** What has arrived once waits for nothing else that is missing, if the same function asks for it again. */
const arrived = new WeakSet<() => Promise<unknown>>();

/**
 * Fetches a script that comes when it is needed. One that did not arrive, and the styles beside it, would
 * not be asked for a second time by themselves, also when the network is back.
 */
export async function fetchScript<Module>(load: () => Promise<Module>): Promise<Module> {
  try {
    if (isOneMissing && !arrived.has(load)) {
      isOneMissing = !(await areScriptsInReach());
      await fetchMissingStyles();
    }
    const script = await load();
    arrived.add(load);
    return script;
  } catch (error) {
    isOneMissing = true;
    throw error;
  }
}

async function fetchMissingStyles(): Promise<void> {
  const links = document.querySelectorAll<HTMLLinkElement>('link[rel="stylesheet"]');
  await Promise.all(
    Array.from(links, (link) => {
      if (link.sheet) return undefined;
      const copy = link.cloneNode() as HTMLLinkElement;
      // Whoever waits for the first one goes on waiting for that.
      link.after(copy);
      return new Promise((resolve) => {
        copy.onload = copy.onerror = resolve;
      });
    }),
  );
}
