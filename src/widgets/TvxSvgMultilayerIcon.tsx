import type { ReactNode } from 'react';
import './TvxSvgMultilayerIcon.css';

/** Icons that lie on one another and look like one. */
export function TvxSvgMultilayerIcon({ children }: { children: ReactNode }) {
  return <span className="tvx-multilayer-icon">{children}</span>;
}
