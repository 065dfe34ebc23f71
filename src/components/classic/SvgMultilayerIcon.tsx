import type { ReactNode } from 'react';
import './SvgMultilayerIcon.css';

/** Icons that lie on one another and look like one. */
export function SvgMultilayerIcon({ children }: { children: ReactNode }) {
  return <span className="tvx-multilayer-icon">{children}</span>;
}
