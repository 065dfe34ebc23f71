import { type ReactNode, type Ref, use } from 'react';
import { Button } from '@/kit/Button';
import { classNames } from '@/kit/htmlEnhancer';
import { translate } from '@/kit/kit.texts';
import { Label } from '@/kit/Label';
import { LoadingBox } from '@/kit/LoadingBox';
import { keepFocusIn } from '@/kit/layers/focusedPlace';
import { SvgIcon } from '@/kit/SvgIcon';
import { PanelTitleContext } from './sidePanelManager';
import './SidePanelFrame.css';

interface SidePanelFrameProps {
  title: ReactNode;
  onClose(): void;
  /** Pixels; a narrow window gives less. */
  width?: number;
  isLoading?: boolean;
  /** The content reaches to the edges, and scrolls by itself. */
  isFlush?: boolean;
  children: ReactNode;
  /** The area that scrolls. */
  ref?: Ref<HTMLElement>;
}

/** What every side panel stands in: its title, the way to close it, and the area that scrolls. */
export function SidePanelFrame({
  title,
  onClose,
  width = 400,
  isLoading = false,
  isFlush = false,
  children,
  ref,
}: SidePanelFrameProps) {
  return (
    <section ref={keepFocusIn} className="tvx-panel-frame" style={{ width }}>
      <header className="tvx-panel-frame__bar">
        <Label Component="h2" id={use(PanelTitleContext)} size="normal" ellipsis>
          {title}
        </Label>
        <Button
          type="navigation"
          height="small"
          aria-label={translate('CLOSE')}
          onClick={() => onClose()}
        >
          <SvgIcon iconName="close" />
        </Button>
      </header>
      <LoadingBox
        ref={ref}
        display="block"
        className={classNames(
          'tvx-panel-frame__content',
          isFlush && 'tvx-panel-frame__content--flush',
        )}
        loading={isLoading}
        hideChildrenOnLoading
      >
        {children}
      </LoadingBox>
    </section>
  );
}
