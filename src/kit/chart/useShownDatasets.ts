import { useState } from 'react';

/** Which datasets show: all at first, then as the `Legend` switches them. */
export function useShownDatasets<Id extends string>(all: readonly Id[]) {
  const [hidden, setHidden] = useState<readonly Id[]>([]);
  const toggle = ({ id }: { id: Id }) =>
    setHidden(hidden.includes(id) ? hidden.filter((one) => one !== id) : [...hidden, id]);
  return [all.filter((id) => !hidden.includes(id)), toggle] as const;
}
