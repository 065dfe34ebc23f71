import type { ReactNode } from 'react';
import './Fact.css';

/** One line among the facts of a device. */
export function Fact({ name, children }: { name: string; children: ReactNode }) {
  return (
    <div className="tvx-device-fact">
      <dt>{name}</dt>
      <dd>{children}</dd>
    </div>
  );
}
