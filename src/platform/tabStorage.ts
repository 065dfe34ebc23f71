/** What lasts as long as the browser's tab, reloads included. A tab that the page opens begins with a copy. */
export const tabStorage = {
  set: (name: string, value: unknown) =>
    inStorage((storage) => storage.setItem(name, JSON.stringify(value))),
  get: <Stored>(name: string): Stored | undefined =>
    inStorage((storage) => JSON.parse(storage.getItem(name) ?? 'null')) ?? undefined,
  remove: (name: string) => inStorage((storage) => storage.removeItem(name)),
};

/** Some browsers are told to store nothing: then nothing is found. */
function inStorage<Result>(act: (storage: Storage) => Result): Result | undefined {
  try {
    return act(sessionStorage);
  } catch (error) {
    console.warn('The tab stores nothing', error);
    return undefined;
  }
}
