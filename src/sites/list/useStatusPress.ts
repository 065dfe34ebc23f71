import { useState } from 'react';
import { type StatusId, toggled } from './statusOptions';

interface Press {
  status: StatusId;
  before: readonly StatusId[];
  after: readonly StatusId[];
}

/** A press on a status filter. A second one on the same leads back to what was chosen before. */
export function useStatusPress(
  shown: readonly StatusId[],
  choose: (statuses: readonly StatusId[]) => void,
): (status: StatusId) => void {
  const [last, setLast] = useState<Press>();
  return (status) => {
    const isSecond = last?.status === status && last.after.join() === shown.join();
    const after = isSecond ? last.before : toggled(shown, status);
    setLast(isSecond ? undefined : { status, before: shown, after });
    choose(after);
  };
}
