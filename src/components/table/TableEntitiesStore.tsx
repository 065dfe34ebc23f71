import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  useMemo,
  useState,
} from 'react';

/** The records of a screen's tables by their kind, such as `devices`. */
type TableEntities = Record<string, { data: readonly object[] } | undefined>;

type EntitiesPair = readonly [
  entities?: TableEntities,
  setEntities?: Dispatch<SetStateAction<TableEntities>>,
];

/** The records and their setter: a cell or a panel that changed one puts it in place of the old one. */
export const TableEntitiesContext = createContext<EntitiesPair>([]);

/** Keeps the records that the tables inside it show. */
export function TableEntitiesStore({ children }: { children: ReactNode }) {
  const [entities, setEntities] = useState<TableEntities>({});
  const pair = useMemo(() => [entities, setEntities] as const, [entities]);
  return <TableEntitiesContext value={pair}>{children}</TableEntitiesContext>;
}
