/*
 * Takes down what somebody writes about a site and passes it to say, by button or by Enter. Each
 * change goes through write, which keeps the draft outside the component and the text in its
 * state. So the draft is still there when the field is mounted again.
 */
import { type KeyboardEvent, useState } from 'react';
import { Button } from '@/kit/Button';
import { TextArea } from '@/kit/form/TextArea';
import { SvgIcon } from '@/kit/SvgIcon';
import { now } from '@/platform/dates';
import { translate } from './chat.texts';
import { keepDraft, readDraft } from './conversations';
import { ownName } from './ownName';
import { say } from './talk';

const LONGEST = 2000;

export function MessageField({ siteId }: { siteId: number }) {
  // The draft is read only at mounting; from then on the state leads and the draft follows.
  const [text, setText] = useState(() => readDraft(siteId));
  const words = text.trim();

  function write(next: string) {
    keepDraft(siteId, next);
    setText(next);
  }

  function send() {
    // The button is disabled for blank text, but Enter still gets here.
    if (!words) return;
    // The id is made here, before anything is sent, so the message can be told apart from the
    // start, even from another with the same words.
    say(siteId, { id: crypto.randomUUID(), timestamp: now(), user: ownName(), text: words });
    // Empties the draft too; otherwise the sent text would be back at the next mounting.
    write('');
  }

  function onKeyDown(event: KeyboardEvent) {
    // Enter with Shift keeps its usual meaning and starts a new line.
    if (event.key !== 'Enter' || event.shiftKey) return;
    // Without this the Enter that sends would also put a line break into the emptied field.
    event.preventDefault();
    send();
  }

  return (
    <div className="tvx-message-field">
      <TextArea
        autoFocus
        rows={1}
        maxLength={LONGEST}
        enterKeyHint="send"
        aria-label={translate('CHAT.WRITE')}
        placeholder={translate('CHAT.WRITE')}
        value={text}
        onChange={({ target }) => write(target.value)}
        onKeyDown={onKeyDown}
      />
      <Button
        variant="positive"
        disabled={!words}
        aria-label={translate('CHAT.SEND')}
        onClick={send}
      >
        <SvgIcon iconName="send" size={2} />
      </Button>
    </div>
  );
}
