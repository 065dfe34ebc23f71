import type { CSSProperties } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import { SvgIcon } from '@/kit/SvgIcon';
import type { SpeedBlock } from './speedBlocks';
import './ResultBar.css';

/** Where a measured value lies among fixed limits. The figure beside it says the same in words. */
export function ResultBar({ blocks }: { blocks: readonly SpeedBlock[] }) {
  return (
    <div className="tvx-result-bar" aria-hidden="true">
      {blocks.map(({ label, grow, filled, current }) => (
        <span
          key={label ?? 'first'}
          className={classNames(
            'tvx-result-bar__block',
            filled && 'tvx-result-bar__block--filled',
            current && 'tvx-result-bar__block--current',
          )}
          style={{ '--grow': grow } as CSSProperties}
        >
          {label ?? <SvgIcon iconName="network-stroke" size="tiny" />}
        </span>
      ))}
    </div>
  );
}
