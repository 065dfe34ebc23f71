import { Fragment } from 'react';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from './components.texts';
import { StateLink } from './StateLink';
import './Breadcrumbs.css';

export interface Crumb {
  label: string;
  to: string;
  params?: Record<string, unknown>;
}

interface BreadcrumbsProps {
  /** From the top down to the screen above this one. */
  path: Crumb[];
  current: string;
}

/** The way up, above the title of a screen. Where there is little room an arrow leads one step up. */
export function Breadcrumbs({ path, current }: BreadcrumbsProps) {
  return (
    <nav className="tvx-breadcrumbs" aria-label={translate('BREADCRUMBS', { current })}>
      {path.map(({ label, ...target }) => (
        <Fragment key={label}>
          <StateLink {...target} className="tvx-breadcrumbs__up">
            <SvgIcon iconName="arrow-back" />
            <span>{label}</span>
          </StateLink>
          <SvgIcon iconName="chevron-right" size="tiny" />
        </Fragment>
      ))}
      <span aria-current="location">{current}</span>
    </nav>
  );
}
