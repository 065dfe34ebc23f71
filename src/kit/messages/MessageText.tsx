import { Label } from '../Label';
import type { Markup } from './markup';
import { type MessagePart, truncateText } from './messageParts';

/** What the underlined words of a message do, by name. */
export type MessageActions = Record<string, () => void>;

interface MessageTextProps {
  text: string | Markup;
  threshold: number;
  actions?: MessageActions | undefined;
}

/** A short text with links, bold words and underlined actions. */
export function MessageText({ text, threshold, actions = {} }: MessageTextProps) {
  return truncateText(text, threshold).map((part, position) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a text have nothing but their place
    <Part key={position} part={part} actions={actions} />
  ));
}

function Part({ part, actions }: { part: MessagePart; actions: MessageActions }) {
  const { kind, text, address, target = '_blank', action = '' } = part;
  switch (kind) {
    case 'link':
      return (
        <a className="tvx-message__link" href={address} target={target} rel="noopener">
          {text}
        </a>
      );
    case 'action':
      return (
        <Label
          className="tvx-message__link"
          {...(Object.hasOwn(actions, action) && { isLink: true, onClick: actions[action] })}
        >
          {text}
        </Label>
      );
    case 'bold':
      return <b>{text}</b>;
    case 'italic':
      return <i>{text}</i>;
    case 'paragraph':
      return <span className="tvx-message__paragraph">{text}</span>;
    case 'break':
      return <br />;
    default:
      return text;
  }
}
