import type { ReactNode } from 'react';
import { Breadcrumbs, type Crumb } from '../Breadcrumbs';
import './PathHeader.css';

interface PathHeaderProps {
  /** From the tab of the site down to the screen above this one. */
  path: Crumb[];
  title: string;
  /** Below the title. */
  children?: ReactNode;
}

/** The name of a screen below one of a site's tabs, and the way back. */
export const PathHeader = ({ path, title, children }: PathHeaderProps) => (
  <header className="tvx-path-header">
    <Breadcrumbs path={path} current={title} />
    <h2>{title}</h2>
    {children}
  </header>
);
