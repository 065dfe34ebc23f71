const underWay = new Map<string, Promise<unknown>>();

/** Writes of the same name wait for each other: none misses or undoes what the one before it has changed. */
export function inTurn<Answer>(name: string, write: () => Promise<Answer>): Promise<Answer> {
  const before = underWay.get(name) ?? Promise.resolve();
  const turn = before.catch(() => {}).then(write);
  underWay.set(name, turn);
  const forget = () => {
    if (underWay.get(name) === turn) underWay.delete(name);
  };
  turn.then(forget, forget);
  return turn;
}
