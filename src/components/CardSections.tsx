import type { ComponentType } from 'react';
import { ScreenPart } from '@/components/ScreenPart';
import { keepFocusIn } from '@/kit/layers/focusedPlace';
import './CardSections.css';

export interface CardSection {
  id: string;
  /** Small numbers come first. */
  order: number;
  /** In the second column, where there is room for two. */
  isBeside?: boolean;
  component: () => Promise<ComponentType>;
}

/** The cards that features fill a screen with, in one column or two. */
export function CardSections({ sections }: { sections: CardSection[] }) {
  const sorted = sections.toSorted((a, b) => a.order - b.order);
  return (
    <div ref={keepFocusIn} className="tvx-card-sections">
      {[false, true].map((isBeside) => (
        <div key={String(isBeside)}>
          {sorted
            .filter((section) => Boolean(section.isBeside) === isBeside)
            .map(({ id, component }, index) => (
              // One of them tells for the column that it is on its way.
              <ScreenPart key={id} load={component} {...(index > 0 && { fallback: null })} />
            ))}
        </div>
      ))}
    </div>
  );
}
