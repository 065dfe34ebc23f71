/*
 * Button that asks for a new dashboard through `addDashboard`, handing it the dashboards of the
 * page and `select`, so that the created one can be shown. Folded, it has only the plus icon, and
 * `aria-label` still names it.
 */
import { Button, type ButtonProps } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { addDashboard } from './changeDashboards';
import { useDashboards } from './DashboardsContext';

interface AddDashboardControlProps extends Pick<ButtonProps, 'type'> {
  label: string;
  /** Only its icon. */
  isFolded?: boolean;
}

export function AddDashboardControl({ label, isFolded = false, type }: AddDashboardControlProps) {
  const { dashboards, select } = useDashboards();
  return (
    <Button
      {...(type && { type })}
      className="tvx-dashboards__add"
      aria-label={label}
      leftIcon={isFolded ? undefined : <SvgIcon iconName="plus" size={2} />}
      onClick={() => addDashboard(dashboards, select)}
    >
      {isFolded ? <SvgIcon iconName="plus" size={2} /> : label}
    </Button>
  );
}
