import { type ReactNode, useEffect } from 'react';
import { UserGuideButton } from '@/components/buttons/UserGuideButton';
import { AppHeader } from '@/components/header/AppHeader';
import { StripPlace } from '@/components/ScreenStrip';
import { classNames } from '@/kit/htmlEnhancer';
import { PortalTarget } from '@/kit/layers/Portal';
import { injectOptional } from '@/platform/injector';
import { translate } from '@/platform/texts';
import { removeInitialLoader } from './initialLoader';
import type { ViewOptions } from './screenState';
import './View.css';

interface ViewProps extends ViewOptions {
  children: ReactNode;
}

/** What every screen stands in: bar, header and the area that scrolls. */
export function View({
  title,
  icon,
  headerName,
  headerSubtitle,
  rightHeaderComponent: RightHeader,
  userGuideLink,
  portalTargetName = 'header',
  fullScreen,
  id,
  scroll = true,
  children,
}: ViewProps) {
  const titleText = title && translate(title);
  useEffect(() => {
    removeInitialLoader();
    if (!titleText) return;
    // With several sites open side by side their tabs need their names.
    const site = injectOptional('agentService')?.getCurrentAgent()?.display_name;
    document.title = `Tarvex Pro - ${site ? `${site}, ${titleText}` : titleText}`;
  }, [titleText]);

  return (
    <section id={id} className={classNames('tvx-view', fullScreen && 'full-screen-view')}>
      <div className="tvx-view__bar">
        {RightHeader && <RightHeader />}
        <PortalTarget name={portalTargetName} />
        {userGuideLink && <UserGuideButton userGuideLink={userGuideLink} />}
      </div>
      {headerName && (
        <>
          <AppHeader
            name={translate(headerName)}
            icon={icon}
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
