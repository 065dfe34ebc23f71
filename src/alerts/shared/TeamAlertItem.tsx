import { type ReactNode, useId, useState } from 'react';
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { type ColorName, fillColor } from '@/kit/colors';
import { classNames } from '@/kit/htmlEnhancer';
import { Label } from '@/kit/Label';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import { translate } from './sharedAlerts.texts';
import { AlertSwitch, BindButton } from './TeamAlertControls';
import './TeamAlertItem.css';

export interface AlertChannel {
  icon: IconName;
  text: string;
  hint?: string | undefined;
}

interface TeamAlertItemProps {
  title: string;
  /** The colour that its owner chose. */
  color?: ColorName | undefined;
  alertEvents: readonly string[];
  alertChannels?: readonly AlertChannel[] | undefined;
  /** How many events show at first. */
  alertDataCountLimit?: number | undefined;
  /** What is wrong with it, and what editing it would mend; only who can edit it sees that. */
  problem?: { text: string; remedy: string } | undefined;
  isEnabled?: boolean | undefined;
  /** Without it there is no switch. */
  onToggleChange?: ((isEnabled: boolean) => Promise<unknown>) | undefined;
  /** Lets it watch the thing that the screen is about. */
  onClickApply?: (() => Promise<unknown>) | undefined;
  onClickRemove?: (() => Promise<unknown>) | undefined;
  onClickEdit?: (() => void) | undefined;
  /** Stands below the events. */
  children?: ReactNode;
}

/** A shared alert: what raises it, who is told, and what can be done with it. */
export function TeamAlertItem({
  title,
  color = 'light-blue',
  alertEvents,
  alertChannels = [],
  alertDataCountLimit = 3,
  problem,
  isEnabled = true,
  onToggleChange,
  onClickApply,
  onClickRemove,
  onClickEdit,
  children,
}: TeamAlertItemProps) {
  const titleId = useId();
  return (
    <Card
      Component="article"
      aria-labelledby={titleId}
      className={classNames(
        'tvx-team-alert',
        problem && 'tvx-team-alert--problem',
        !isEnabled && 'tvx-alert-disabled',
      )}
    >
      <span className="tvx-team-alert__color" style={{ backgroundColor: fillColor(color) }} />
      <header>
        <h3 id={titleId} title={title}>
          {title}
        </h3>
        {onToggleChange && (
          <AlertSwitch titleId={titleId} isEnabled={isEnabled} onChange={onToggleChange} />
        )}
        {onClickRemove && (
          <BindButton title={title} text="TEAM_ALERT.REMOVE" bind={onClickRemove} />
        )}
        {onClickApply && (
          <BindButton
            title={title}
            text="TEAM_ALERT.APPLY"
            variant="positive"
            bind={onClickApply}
          />
        )}
      </header>
      <ShortList items={alertEvents} limit={alertDataCountLimit} />
      {children}
      <footer>
        {problem ? (
          <strong>
            <SvgIcon iconName="warning" size={2} />
            {problem.text}
          </strong>
        ) : (
          <ul>
            {alertChannels.map(({ icon, text, hint }) => (
              <li key={text}>
                <SvgIcon iconName={icon} size={1} />
                {text}
                {hint && <small>{hint}</small>}
              </li>
            ))}
          </ul>
        )}
        {onClickEdit && (
          <Button
            type={problem ? 'option' : 'navigation'}
            height="small"
            aria-label={translate('TEAM_ALERT.EDIT', { title })}
            onClick={onClickEdit}
          >
            {problem?.remedy ?? <SvgIcon iconName="edit" />}
          </Button>
        )}
      </footer>
    </Card>
  );
}

function ShortList({ items, limit }: { items: readonly string[]; limit: number }) {
  const [isOpen, setOpen] = useState(false);
  const hidden = isOpen ? 0 : Math.max(items.length - limit, 0);
  return (
    <Label Component="p" size="light" color="medium-gray" wordBreak="breakWord">
      {items.slice(0, items.length - hidden).join(', ')}{' '}
      {hidden > 0 && (
        <Label isLink onClick={() => setOpen(true)}>
          {translate('TEAM_ALERT.MORE', { count: hidden })}
        </Label>
      )}
    </Label>
  );
}
