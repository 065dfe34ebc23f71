/*
 * Frames a screen with a bar, an optional header and the content, and announces that the screen
 * has come. The title goes to the document and, through ArrivalContext, to ScreenArrival; the
 * header has its own name, and without one it is left out together with the strip below it.
 * Screens fill the bar by a component or through the portal target.
 */
import { type ReactNode, use, useEffect } from 'react';
import { AppHeader } from '@/components/header/AppHeader';
import { StripPlace } from '@/components/ScreenStrip';
import { classNames } from '@/kit/htmlEnhancer';
import { PortalTarget } from '@/kit/layers/Portal';
import { translate } from '@/platform/texts';
import { removeInitialLoader } from './initialLoader';
import { ArrivalContext } from './ScreenArrival';
import type { ViewOptions } from './screenState';
import './View.css';

interface ViewProps extends ViewOptions {
  children: ReactNode;
}

/** What every screen stands in: bar, header and the area that scrolls. */
export function View({
  title,
  icon,
  iconMultilayer: LayeredIcon,
  headerName,
  headerSubtitle,
  rightHeaderComponent: RightHeader,
  portalTargetName = 'header',
  fullScreen,
  id,
  scroll = true,
  children,
}: ViewProps) {
  const titleText = title && translate(title);
  const tellArrival = use(ArrivalContext);
  // The initial loader goes even if the screen has no title; the document then keeps the title it
  // had.
  useEffect(() => {
    removeInitialLoader();
    if (!titleText) return;
    document.title = `Tarvex Pro - ${titleText}`;
  }, [titleText]);
  // Tells an empty title too, so the focus can still move to a screen without one. A changed title
  // counts as another arrival.
  useEffect(() => tellArrival(titleText ?? ''), [tellArrival, titleText]);

  return (
    <section id={id} className={classNames('tvx-view', fullScreen && 'full-screen-view')}>
      <div className="tvx-view__bar">
        {RightHeader && <RightHeader />}
        <PortalTarget name={portalTargetName} />
      </div>
      {headerName && (
        <>
          <AppHeader
            name={translate(headerName)}
            icon={icon}
            iconMultilayer={LayeredIcon && <LayeredIcon />}
            subtitle={headerSubtitle && translate(headerSubtitle)}
          />
          <StripPlace />
        </>
      )}
      <div className={classNames('tvx-view__content', scroll && 'tvx-view__content--scrolls')}>
        {children}
      </div>
    </section>
  );
}
