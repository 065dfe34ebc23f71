import { liveChanged } from './live';

/** Events that concern the whole application: name to arguments, added by whoever sends them. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface RootEvents {}

type EventName = keyof RootEvents;
type Arguments<Name extends EventName> = RootEvents[Name] extends unknown[]
  ? RootEvents[Name]
  : never;
type Listener = (...args: unknown[]) => void;

const listeners = new Map<string, Set<Listener>>();

export const rootScope = {
  /** Returns a function that stops listening; a lifetime does the same when it ends. */
  $on<Name extends EventName>(
    name: Name,
    listener: (...args: Arguments<Name>) => void,
    lifetime?: AbortSignal,
  ): () => void {
    if (lifetime?.aborted) return () => {};
    const known = listeners.get(name) ?? new Set();
    listeners.set(name, known.add(listener as Listener));
    const stop = () => {
      known.delete(listener as Listener);
    };
    lifetime?.addEventListener('abort', stop, { once: true });
    return stop;
  },

  $broadcast<Name extends EventName>(name: Name, ...args: Arguments<Name>): void {
    for (const listener of [...(listeners.get(name) ?? [])]) {
      try {
        listener(...args);
      } catch (error) {
        // One broken listener must not keep the event from the others.
        reportError(error);
      }
    }
    liveChanged();
  },
};
