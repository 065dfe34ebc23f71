/*
 * Draws one status filter as a button that is either pressed or not. It keeps no state: isActive
 * sets both the look and aria-pressed, so that eyes and screen readers are told the same, and a
 * press only calls onClick.
 */
import { classNames } from '@/kit/htmlEnhancer';
import { figure } from '@/platform/figures';
import type { HealthColor } from './siteHealth';
import type { StatusId } from './statusOptions';

interface StatusFilterButtonProps {
  /**
   * Shown as the button's text, and in lower case the end of its test id: "Healthy" gives
   * "statusFilterButton--healthy".
   */
  status: StatusId;
  color: HealthColor;
  /**
   * Undefined leaves the figure empty, while 0 is drawn as a figure.
   */
  count: number | undefined;
  isActive: boolean;
  onClick: () => void;
}

export function StatusFilterButton({
  status,
  color,
  count,
  isActive,
  onClick,
}: StatusFilterButtonProps) {
  return (
    <button
      type="button"
      data-testid={`statusFilterButton--${status.toLowerCase()}`}
      className={classNames(
        'tvx-status-filter__button',
        `tvx-status-filter__button--${color}`,
        isActive && 'tvx-status-filter__button--active',
      )}
      aria-pressed={isActive}
      onClick={onClick}
    >
      <span data-testid="agentStatusName">{status}</span>
      <b data-testid="agentPerStatus">{count !== undefined && figure(count)}</b>
    </button>
  );
}
