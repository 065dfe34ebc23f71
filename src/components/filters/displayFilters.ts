/*
 * Gathers the list, size and text filters with some platform helpers into one object, and declares
 * its type as an injectable service.
 */
import { vendorOf } from '@/domain/devices/facts/deviceNames';
import { escapeHtml } from '@/platform/escapeHtml';
import { twoDigits } from '@/platform/figures';
import { indefiniteArticle } from '@/platform/indefiniteArticle';
import { toMbs } from '@/platform/toMbs';
import * as lists from './listFilters';
import * as sizes from './sizeFilters';
import * as texts from './textFilters';

declare module '@/platform/injector' {
  interface Services {
    displayFilters: typeof displayFilters;
  }
}

/** How values are written, by the names that features deployed apart know. */
export const displayFilters = {
  ...lists,
  ...sizes,
  ...texts,
  escapeHtml,
  indefiniteArticle,
  // `Date` counts milliseconds, so 60 becomes 60000: one minute past midnight UTC on 1 January
  // 1970.
  secondsToDateTime: (seconds: number): Date => new Date(seconds * 1000),
  toMbs,
  twoDigits,
  vendor: vendorOf,
};
