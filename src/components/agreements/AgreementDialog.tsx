import DOMPurify from 'dompurify';
import { type MouseEvent, type ReactNode, useId, useRef } from 'react';
import { Button } from '@/kit/Button';
import { classNames } from '@/kit/htmlEnhancer';
import type { OpenedProps } from '@/kit/layers/layerList';
import { ModalLayer } from '@/kit/layers/ModalLayer';
import { isInDesktopShell } from '@/platform/electronEventService';
import { inject } from '@/platform/injector';
import type { TextKey } from '@/platform/texts';
import { translate } from './agreements.texts';
import './AgreementDialog.css';

interface AgreementDialogProps extends OpenedProps {
  title: TextKey;
  subTitle: string;
  /** As the service sends it. */
  html: string;
  /** Where it comes from; its links count from there. */
  address: string;
  /** It stays until it is answered. */
  mustAnswer: boolean;
  onCloseClick(answer?: 'accepted' | 'refused'): void;
  /** For pages that lead to one another: links to a page beside this one open that one here. */
  switchToOtherAgreement?: ((name: string) => void) | undefined;
}

/** An agreement between its title and its buttons: to be accepted, or only to be read. */
export function AgreementDialog(props: AgreementDialogProps) {
  const { show, onCloseClick, title, subTitle, html, address, mustAnswer } = props;
  const { switchToOtherAgreement } = props;
  const text = useRef<HTMLElement>(null);
  const titleId = useId();
  return (
    <ModalLayer
      show={show}
      aria-labelledby={titleId}
      onHide={() => {
        if (!mustAnswer && !switchToOtherAgreement) onCloseClick();
      }}
    >
      <div
        className={classNames(
          'tvx-modal tvx-agreement-dialog',
          switchToOtherAgreement && 'tvx-agreement-read',
        )}
      >
        <header className="tvx-agreement-dialog__heading">
          <h2 id={titleId}>{translate(title)}</h2>
          <p>{subTitle}</p>
        </header>
        {/* biome-ignore lint/a11y/useKeyWithClickEvents: its links take the keys */}
        <article
          id="tvx-agreement-content"
          ref={text}
          className="tvx-agreement-dialog__text"
          // biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys scroll what has the focus
          tabIndex={0}
          onClick={(event) => followLink(event, address, switchToOtherAgreement)}
          // biome-ignore lint/security/noDangerouslySetInnerHtml: the service formats its agreements
          dangerouslySetInnerHTML={{ __html: DOMPurify.sanitize(html, ONLY_TEXT) }}
        />
        {mustAnswer ? (
          <Buttons beside={translate('AGREEMENT.REFUSING')}>
            <Button onClick={() => onCloseClick('refused')}>{translate('AGREEMENT.REFUSE')}</Button>
            <Button variant="positive" onClick={() => onCloseClick('accepted')}>
              {translate('AGREEMENT.ACCEPT')}
            </Button>
          </Buttons>
        ) : (
          <Buttons>
            {!isInDesktopShell() && (
              <Button onClick={() => printText(text.current)}>
                {translate('AGREEMENT.PRINT')}
              </Button>
            )}
            <Button onClick={() => onCloseClick()}>{translate('CLOSE')}</Button>
          </Buttons>
        )}
      </div>
    </ModalLayer>
  );
}

function Buttons({ beside, children }: { beside?: string; children: ReactNode }) {
  return (
    <footer className="tvx-agreement-dialog__buttons">
      <span>{beside}</span>
      {children}
    </footer>
  );
}

/** The look of a page of its own would change that of the application. */
const ONLY_TEXT = {
  FORBID_TAGS: ['style', 'form', 'input', 'button', 'select', 'textarea', 'dialog'],
  FORBID_ATTR: ['style', 'class'],
};

/** To another place in the text, or out of the application; never to another screen of it. */
function followLink(
  event: MouseEvent<HTMLElement>,
  address: string,
  switchTo: AgreementDialogProps['switchToOtherAgreement'],
): void {
  const href = (event.target as Element).closest('a')?.getAttribute('href');
  // What leads to another web site is open by now.
  if (!href || event.defaultPrevented) return;
  event.preventDefault();
  const [, pageBeside] = /^([\w-]+)\.html$/.exec(href) ?? [];
  if (switchTo && pageBeside) {
    switchTo(pageBeside);
  } else if (href.startsWith('#')) {
    const name = CSS.escape(href.slice(1));
    event.currentTarget.querySelector(`[id="${name}"], [name="${name}"]`)?.scrollIntoView();
  } else {
    inject('externalBrowser').openUrl(new URL(href, new URL(address, document.baseURI)).href);
  }
}

/** In a window of its own, so that only the text comes on paper. */
function printText(text: HTMLElement | null): void {
  const page = window.open('', '', 'width=720,height=480');
  if (!page || !text) return;
  page.document.title = document.title;
  page.document.body.append(...page.document.importNode(text, true).childNodes);
  page.print();
  page.close();
}
