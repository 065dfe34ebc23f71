import type { ReactNode } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import { Spinner } from '@/kit/Spinner';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import '@/kit/Card.css';
import './ScriptCard.css';

interface ScriptCardProps {
  title: string;
  description: ReactNode;
  icon: IconName;
  /** An address of a picture, in place of the icon. */
  logo?: string | null | undefined;
  tag?: string | undefined;
  showLoader?: boolean;
  isDisabled?: boolean;
  /** It leads to a place instead of starting something. */
  isLink?: boolean;
  onClick: () => void;
  'data-testid'?: string;
}

/** A way to get a script: written anew, ready-made, or chosen from all. */
export function ScriptCard({
  title,
  description,
  icon,
  logo,
  tag,
  showLoader = false,
  isDisabled = false,
  isLink = false,
  onClick,
  'data-testid': testId,
}: ScriptCardProps) {
  return (
    <button
      type="button"
      data-testid={testId}
      className={classNames('tvx-card', 'tvx-script-card', isLink && 'tvx-script-card--link')}
      aria-disabled={isDisabled || undefined}
      aria-busy={showLoader || undefined}
      onClick={() => !isDisabled && !showLoader && onClick()}
    >
      <span className="tvx-script-card__picture">
        {showLoader ? (
          <Spinner Component="span" width={20} />
        ) : logo ? (
          <img src={logo} alt="" />
        ) : (
          <SvgIcon iconName={icon} />
        )}
      </span>
      <span className="tvx-script-card__texts">
        <b>{title}</b>
        <span>{description}</span>
        {tag && <small>{tag}</small>}
      </span>
    </button>
  );
}
