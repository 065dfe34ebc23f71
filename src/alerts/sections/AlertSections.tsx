import type { ComponentType } from 'react';
import { ScreenPart } from '@/components/ScreenPart';
import './AlertSections.css';

export interface AlertSection {
  id: string;
  /** Small numbers come first; what the person is told has 0. */
  order: number;
  /** In the second column, where there is room for two. */
  isBeside?: boolean;
  component: () => Promise<ComponentType>;
}

/** Cards about alerts, in one column or two. */
export function AlertSections({ sections }: { sections: AlertSection[] }) {
  const sorted = sections.toSorted((a, b) => a.order - b.order);
  return (
    <div className="tvx-alert-sections">
      {[false, true].map((isBeside) => (
        <div key={String(isBeside)}>
          {sorted
            .filter((section) => Boolean(section.isBeside) === isBeside)
            .map(({ id, component }) => (
              <ScreenPart key={id} load={component} />
            ))}
        </div>
      ))}
    </div>
  );
}
