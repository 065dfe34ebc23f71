/** What the build lists in `files.json`. */
interface FileList {
  scripts: string[];
  styles: string[];
  /** What workers, maps and pictures are made of. */
  others: string[];
}

const here = (file: string): string => new URL(file, document.baseURI).href;
const FILES = here(import.meta.env.DEV ? '/node_modules/' : 'assets/');

/** The application's own files, which can be there before anybody asks for them. */
export function keepFiles() {
  const askNetwork = globalThis.fetch.bind(globalThis);
  const kept = new Map<string, Blob>();

  /** Whatever screens may ask for later: from then on the application needs no network. */
  const fetchAhead = async () => {
    // The development server makes each file when it is asked for.
    if (import.meta.env.DEV) return;
    const list: FileList = await (await askNetwork(here('files.json'))).json();
    // What stands in the page already is not asked for again, neither here nor by the screens.
    const present = new Set([...document.querySelectorAll('link')].map(({ href }) => href));
    const missing = (all: string[]) => all.map(here).filter((file) => !present.has(file));
    const keep = async (file: string) => {
      const answer = await askNetwork(here(file));
      kept.set(here(file), await answer.blob());
    };
    await Promise.all([
      ...missing(list.styles).map((file) => link('stylesheet', file)),
      ...missing(list.scripts).map((file) => link('modulepreload', file)),
      ...list.others.map(keep),
    ]);
    await Promise.all([...document.fonts].map((font) => font.load()));
    // Browsers ask for it again whenever the address changes.
    const icon = document.querySelector<HTMLLinkElement>('link[rel="icon"]');
    if (icon) icon.href = URL.createObjectURL(await (await askNetwork(icon.href)).blob());
  };

  return {
    fetchAhead,
    /** Where a file is now, for those who don't ask with `fetch`. */
    addressOf(url: string): string {
      const file = kept.get(here(url));
      return file ? URL.createObjectURL(file) : url;
    },
    /** The page or one of its files; nothing when the address is one of the service. */
    async answer(request: Request): Promise<Response | undefined> {
      const { url } = request;
      if (!url.startsWith(FILES) && url !== here(location.pathname)) return undefined;
      const file = kept.get(url);
      return file ? new Response(file) : askNetwork(request);
    },
  };
}

function link(rel: 'stylesheet' | 'modulepreload', href: string): Promise<void> {
  return new Promise((resolve, reject) => {
    // The first screen doesn't wait for the others.
    const element = Object.assign(document.createElement('link'), {
      rel,
      href,
      fetchPriority: 'low',
    });
    element.onload = () => resolve();
    element.onerror = () => reject(new Error(`${href} did not arrive`));
    document.head.append(element);
  });
}
