import type { ReactNode, Ref } from 'react';
import { Button } from '@/kit/Button';
import { Label } from '@/kit/Label';
import { LoadingBox } from '@/kit/LoadingBox';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '@/platform/texts';
import './SidePanelFrame.css';

interface SidePanelFrameProps {
  title: ReactNode;
  onClose(): void;
  /** Pixels; a narrow window gives less. */
  width?: number;
  isLoading?: boolean;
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
  children,
  ref,
}: SidePanelFrameProps) {
  return (
    <section className="tvx-panel-frame" style={{ width }}>
      <header className="tvx-panel-frame__bar">
        <Label Component="h2" size="normal" ellipsis>
          {title}
        </Label>
        <Button type="navigation" height="small" aria-label={translate('CLOSE')} onClick={onClose}>
          <SvgIcon iconName="close" />
        </Button>
      </header>
      <LoadingBox
        ref={ref}
        display="block"
        className="tvx-panel-frame__content"
        loading={isLoading}
        hideChildrenOnLoading
      >
        {children}
      </LoadingBox>
    </section>
  );
}
