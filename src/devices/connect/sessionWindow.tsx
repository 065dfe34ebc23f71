import { createRoot } from 'react-dom/client';
import { Button } from '@/kit/Button';
import { openPopOut } from '@/kit/layers/openPopOut';
import { Spinner } from '@/kit/Spinner';
import { SvgIcon } from '@/kit/SvgIcon';
import { isInDesktopShell } from '@/platform/electronEventService';
import { browserControls } from '@/platform/externalBrowser';
import { inject } from '@/platform/injector';
import { isNativeApp } from '@/platform/platformDetector';
import { translate } from './connect.texts';
import './sessionWindow.css';

/** The relay needs a moment until it answers. */
const moment = () => new Promise((resolve) => setTimeout(resolve, 1000));

interface SessionWindow {
  /** Leads it to a page of the relay; false when the browser does not let us. */
  show(address: string): Promise<boolean>;
  /** Why there is nothing to show. */
  tell(problem: string): void;
  close(): void;
}

/** Opened at the press itself, before there is a session: later no browser would let us. */
export const openSessionWindow = (title: string, hint: string): SessionWindow =>
  isNativeApp() || isInDesktopShell() ? outside : inBrowser(title, hint);

/** The shells open pages at any time. */
const outside: SessionWindow = {
  async show(address) {
    const { openUrl } = inject('externalBrowser');
    if (isInDesktopShell()) {
      await moment();
      openUrl(address);
    } else openUrl(address, false, browserControls);
    return true;
  },
  tell() {},
  close() {},
};

function inBrowser(title: string, hint: string): SessionWindow {
  const opened = openPopOut(title, 'large');
  if (!opened) return { show: async () => false, tell() {}, close() {} };
  const { document: page } = opened;
  page.title = title;
  const root = createRoot(page.body.appendChild(page.createElement('main')));
  root.render(
    <div role="status" className="tvx-session-window">
      <Spinner width={40} />
      <h1>{title}</h1>
      <p>{hint}</p>
    </div>,
  );

  return {
    async show(address) {
      await moment();
      // Whoever has closed it meanwhile wants nothing any more.
      if (opened.closed) return true;
      try {
        // Otherwise the page of a device could lead ours elsewhere.
        opened.opener = null;
        opened.location.replace(address);
        return true;
      } catch {
        return false;
      }
    },
    tell(problem) {
      root.render(
        <div role="alert" className="tvx-session-window tvx-session-window--failed">
          <SvgIcon iconName="unreachable" size="large" />
          <h1>{problem}</h1>
          {/* On a phone it hides the page that offers what can be done. */}
          <Button onClick={() => opened.close()}>{translate('CONNECT.GO_BACK')}</Button>
        </div>,
      );
    },
    close: () => opened.close(),
  };
}
