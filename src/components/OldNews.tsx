import type { ReactNode } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import './OldNews.css';

interface OldNewsProps {
  iconName: IconName;
  className?: string;
  children: ReactNode;
}

/** Stands over a list that is out of date; without it everything would still look fine. */
export function OldNews({ iconName, className, children }: OldNewsProps) {
  return (
    <p role="alert" className={classNames('tvx-old-news', className)}>
      <SvgIcon iconName={iconName} size="small" />
      {children}
    </p>
  );
}
