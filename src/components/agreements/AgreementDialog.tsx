import DOMPurify from 'dompurify';
import { type ReactNode, useId, useRef } from 'react';
import { Button } from '@/kit/Button';
import type { OpenedProps } from '@/kit/layers/layerList';
import { ModalLayer } from '@/kit/layers/ModalLayer';
import { isInDesktopShell } from '@/platform/electronEventService';
import type { TextKey } from '@/platform/texts';
import { translate } from './agreements.texts';
import './AgreementDialog.css';

interface AgreementDialogProps extends OpenedProps {
  title: TextKey;
  subTitle: string;
  /** As the service sends it. */
  html: string;
  /** It stays until it is answered. */
  mustAnswer: boolean;
  onCloseClick(answer?: 'accepted' | 'refused'): void;
}

/** An agreement between its title and its buttons: to be accepted, or only to be read. */
export function AgreementDialog(props: AgreementDialogProps) {
  const { show, onCloseClick, title, subTitle, html, mustAnswer } = props;
  const text = useRef<HTMLElement>(null);
  const titleId = useId();
  return (
    <ModalLayer
      show={show}
      aria-labelledby={titleId}
      onHide={() => {
        if (!mustAnswer) onCloseClick();
      }}
    >
      <div className="tvx-modal tvx-agreement-dialog">
        <header className="tvx-agreement-dialog__heading">
          <h2 id={titleId}>{translate(title)}</h2>
          <p>{subTitle}</p>
        </header>
        <article
          id="tvx-agreement-content"
          ref={text}
          className="tvx-agreement-dialog__text"
          // biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys scroll what has the focus
          tabIndex={0}
          // biome-ignore lint/security/noDangerouslySetInnerHtml: the service formats its agreements
          dangerouslySetInnerHTML={{ __html: DOMPurify.sanitize(html) }}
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

/** In a window of its own, so that only the text comes on paper. */
function printText(text: HTMLElement | null): void {
  const page = window.open('', '', 'width=720,height=480');
  if (!page || !text) return;
  page.document.title = document.title;
  page.document.body.append(...page.document.importNode(text, true).childNodes);
  page.print();
  page.close();
}
