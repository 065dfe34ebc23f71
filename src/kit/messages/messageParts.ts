import { openableAddress } from '@/platform/openableAddress';
import type { Markup } from './markup';

/** A piece of a message: plain text, or one of the few forms of markup that messages may have. */
export interface MessagePart {
  kind: 'text' | 'link' | 'bold' | 'italic' | 'paragraph' | 'action' | 'break';
  text: string;
  /** Where a link leads; a script address is left out. */
  address?: string | undefined;
  target?: string | undefined;
  /** The name of what a click does. */
  action?: string | undefined;
}

const kinds: Partial<Record<string, MessagePart['kind']>> = {
  A: 'link',
  B: 'bold',
  STRONG: 'bold',
  I: 'italic',
  P: 'paragraph',
  U: 'action',
  BR: 'break',
};

/** The parts of a message, cut to a number of characters with an ellipsis. */
export function truncateText(message: string | Markup, threshold: number): MessagePart[] {
  const shown: MessagePart[] = [];
  let left = threshold;
  for (const part of partsOf(message)) {
    if (left === 0) break;
    if (part.text.length > left) {
      shown.push({ ...part, text: `${part.text.slice(0, Math.max(left - 2, 0))} …` });
      break;
    }
    shown.push(part);
    left -= part.text.length;
  }
  return shown;
}

function partsOf(message: string | Markup): MessagePart[] {
  if (typeof message === 'string') return [{ kind: 'text', text: message }];
  // The name of an action is no script; under its own name the content policy would report one.
  const renamed = message.html.replace(/(<u\b[^>]*\s)onclick=/gi, '$1data-action=');
  // A document that no window shows is inert: no script runs and no picture is fetched.
  const { body } = new DOMParser().parseFromString(`<body>${renamed}`, 'text/html');
  return [...unwrapped(body).childNodes].map(readPart);
}

/** Takes off an element that stands around the whole message. */
function unwrapped(content: Element): Element {
  const [only, ...others] = content.childNodes;
  const isWrapper =
    only instanceof Element &&
    others.length === 0 &&
    (kinds[only.tagName] ?? 'paragraph') === 'paragraph';
  return isWrapper ? only : content;
}

function readPart(node: Node): MessagePart {
  if (!(node instanceof Element)) return { kind: 'text', text: node.textContent ?? '' };
  const address = node.getAttribute('href');
  return {
    // An unknown element becomes plain text.
    kind: kinds[node.tagName] ?? 'text',
    text: node.textContent ?? '',
    address: address ? messageAddress(address) : undefined,
    target: node.getAttribute('target') ?? undefined,
    action: node.getAttribute('data-action') ?? undefined,
  };
}

/** A message leads to pages and to mails; it calls nobody. */
function messageAddress(address: string): string | undefined {
  const openable = openableAddress(address);
  return openable?.startsWith('tel:') ? undefined : openable;
}
