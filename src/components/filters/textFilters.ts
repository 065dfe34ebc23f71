import { capitalized } from '@/platform/capitalized';
import { escapeHtml } from '@/platform/escapeHtml';

export const beautifulVendor = (name?: string | null): string | null => {
  if (!name) return null;
  return name.startsWith('NuVo') ? 'Nuvo' : name;
};

export const underscoreless = (text: string): string => text.replaceAll('_', ' ');

export const capitalizeAndUnderscoreLess = (text: string): string =>
  underscoreless(text).split(' ').map(capitalized).join(' ');

/** Markup with every place marked where the search stands. Names from the network stay text. */
export function highlight(text: unknown, search?: string): unknown {
  if (!search) return escapeHtml(text);
  if (typeof text !== 'string') return '';
  const literally = search.replace(/[-[\]{}()*+?.,\\^$|#\s]/g, '\\$&');
  // Split by a group, every second piece is a match.
  return text
    .replace(/<\/?[\w=-]*>/g, '')
    .split(new RegExp(`(${literally})`, 'gi'))
    .map(escapeHtml)
    .map((piece, place) =>
      place % 2 === 0 ? piece : `<span class="tvx-highlighted-text">${piece}</span>`,
    )
    .join('');
}

export const removeNotNumericCharacters = (text: string): string => text.replace(/\D/g, '');

export const split = (text: string, separator: string): string[] => text.split(separator);

export const splitIp = (address: string): string[] => address.split('.');

/** What stands before the last separator; all of a text without one. */
export const truncateAtLast = (text: string, separator: string): string =>
  text.includes(separator) ? text.slice(0, text.lastIndexOf(separator)) : text;

export const textBeforeLastSlash = (text: string): string => truncateAtLast(text, '/');

export const textAfterLastSlash = (text: string): string => text.slice(text.lastIndexOf('/') + 1);
