import type { MouseEvent } from 'react';
import { StateLink } from '@/components/StateLink';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import type { Right } from '@/platform/right';
import { translate } from '@/platform/texts';
import './PanelAction.css';

interface PanelActionProps {
  name: string;
  iconName: IconName;
  /** What isn't allowed stays in sight and says why. */
  right?: Right | undefined;
  onClick: (event: MouseEvent) => void;
}

/** One line of a card with things to do for the row that a panel is about. */
export const PanelAction = ({ name, iconName, right = true, onClick }: PanelActionProps) => (
  <li>
    <button
      type="button"
      className="tvx-panel-action"
      aria-disabled={right !== true || undefined}
      onClick={right === true ? onClick : undefined}
    >
      <SvgIcon iconName={iconName} size={2} />
      <span>
        {name}
        {right !== true && <small>{translate(right)}</small>}
      </span>
      <SvgIcon iconName={right === true ? 'arrow-right' : 'lock'} size={1} />
    </button>
  </li>
);

interface PanelLinkProps extends Pick<PanelActionProps, 'name' | 'iconName' | 'right'> {
  to: string;
  params?: Record<string, unknown>;
}

/** The same for what leads to another screen; one that isn't there is left out, unless it can be said why. */
export function PanelLink({ to, params = {}, right = true, ...action }: PanelLinkProps) {
  if (right !== true) return <PanelAction {...action} right={right} onClick={() => {}} />;
  if (!inject('canOpen')(to)) return null;
  return (
    <li>
      <StateLink to={to} params={params} className="tvx-panel-action">
        <SvgIcon iconName={action.iconName} size={2} />
        <span>{action.name}</span>
        <SvgIcon iconName="arrow-right" size={1} />
      </StateLink>
    </li>
  );
}
