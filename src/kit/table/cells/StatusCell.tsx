import { Badge } from '../../Badge';

interface StatusCellProps {
  label: string;
  isOnline: boolean;
  /** Nobody looks whether it is. */
  isIdle?: boolean | undefined;
}

/** Whether the thing of the row is online, or since when. */
export function StatusCell({ label, isOnline, isIdle = false }: StatusCellProps) {
  const state = isOnline ? 'online' : 'offline';
  return (
    <Badge
      ellipsis
      variant={isIdle ? 'neutral' : isOnline ? 'success' : 'negative'}
      iconName={state}
      className={isIdle ? 'idle' : state}
    >
      {label}
    </Badge>
  );
}
