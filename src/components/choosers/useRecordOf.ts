import { useEffect, useEffectEvent } from 'react';

/** A form may start with the code of a record, as it is stored; it gets the record in its place. */
export function useRecordOf<Item extends object>(
  value: Item | string | undefined,
  find: (code: string) => Item | undefined,
  onChange: (item: Item) => void,
): Item | undefined {
  const item = typeof value === 'string' ? find(value) : value;
  const isCode = item !== undefined && item !== value;
  const replace = useEffectEvent(() => item && onChange(item));
  useEffect(() => {
    if (isCode) replace();
  }, [isCode]);
  return item;
}
