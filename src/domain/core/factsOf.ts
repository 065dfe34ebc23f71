import type { RootState } from './store';

/** Addresses of screens carry the id of a site or device as text. */
export type AnyId = number | string;

/** Makes selectors of one fact each; they tell nothing of what is not in the store. */
export const factsOf =
  <Entity>(selectById: (state: RootState, id: AnyId) => Entity | undefined) =>
  <Fact>(read: (entity: Entity) => Fact) =>
  (state: RootState, id: AnyId): Fact | undefined => {
    const entity = selectById(state, id);
    return entity === undefined ? undefined : read(entity);
  };
