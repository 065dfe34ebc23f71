/**
 * What lasts as long as the browser's tab, reloads included. Some browsers are told to store nothing: then
 * nothing is found.
 */
export const tabStorage = {
  set(name: string, value: unknown): void {
    try {
      sessionStorage.setItem(name, JSON.stringify(value));
    } catch {}
  },
  get<Stored>(name: string): Stored | undefined {
    try {
      return JSON.parse(sessionStorage.getItem(name) ?? 'null') ?? undefined;
    } catch {
      return undefined;
    }
  },
  remove(name: string): void {
    try {
      sessionStorage.removeItem(name);
    } catch {}
  },
};
