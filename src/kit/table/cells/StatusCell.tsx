import { Badge } from '../../Badge';

interface StatusCellProps {
  label: string;
  isOnline: boolean;
  /** The status is not looked after, so it is neither online nor offline. */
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
