import { type Context, createContext, type ReactNode, use, useRef, useState } from 'react';
import type { FilterRule } from './useRows';

/** What others can do with a table: tiles above it that filter, a link that downloads it. */
export interface TableHandlers {
  /** Downloads the rows that show, in their order. Absent until the table has its first answer. */
  exportCSV?: (() => void) | undefined;
  /** Without a value it takes the column's filter away. */
  setFilter: (id: string, value?: unknown) => void;
  setAllFilters: (filters: FilterRule[]) => void;
}

interface TableState {
  filters: FilterRule[];
}

interface Registration<Value> {
  registerTable: (id: string, value: Value) => void;
  unregisterTable: () => void;
}

interface Tools<Value> {
  value: Context<Partial<Value> | null>;
  setters: Context<Registration<Value>>;
}

const createTools = <Value,>(): Tools<Value> => ({
  value: createContext<Partial<Value> | null>(null),
  setters: createContext<Registration<Value>>({ registerTable() {}, unregisterTable() {} }),
});
const handlers = createTools<TableHandlers>();
const state = createTools<TableState>();

interface ToolsProps<Value> {
  children: ReactNode | ((value: Partial<Value>) => ReactNode);
}

function TableTools<Value>({ tools, children }: ToolsProps<Value> & { tools: Tools<Value> }) {
  const [value, setValue] = useState<Partial<Value>>({});
  const owner = useRef<string>(undefined);
  const [setters] = useState(() => ({
    registerTable(id: string, next: Value) {
      if (owner.current && owner.current !== id)
        throw new Error('TableTools can wrap only one table at the time');
      owner.current = id;
      setValue(next);
    },
    unregisterTable() {
      owner.current = undefined;
      setValue({});
    },
  }));
  return (
    <tools.setters value={setters}>
      <tools.value value={value}>
        {typeof children === 'function' ? children(value) : children}
      </tools.value>
    </tools.setters>
  );
}

/** Around a table and whatever acts on it from outside. */
export function TableHandlersContext(props: ToolsProps<TableHandlers>) {
  return <TableTools tools={handlers} {...props} />;
}
/** Empty until the table is there. */
export const useTableHandlersContext = () => use(handlers.value) ?? {};
export const useTableHandlersSettersContext = () => use(handlers.setters);

/** Around a table and the `TableFilterBar` that shows how it is filtered. */
export function TableStateContext(props: ToolsProps<TableState>) {
  return <TableTools tools={state} {...props} />;
}
export const useTableStateContext = () => use(state.value);
export const useTableStateSettersContext = () => use(state.setters);
