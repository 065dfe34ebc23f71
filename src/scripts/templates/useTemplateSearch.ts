import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import type { TemplateSummary } from '@/requests/scripts/scriptRecords';
import { scriptTemplates } from '../scriptQuestions';

const FEWEST_LETTERS = 3;

/** The service searches; until it has answered, the list stays as it was. */
export function useTemplateSearch(all: readonly TemplateSummary[]) {
  const [text, setText] = useState('');
  const sought = text.trim();
  const isSearch = sought.length >= FEWEST_LETTERS;
  const reply = useAnswer(isSearch ? scriptTemplates(sought) : undefined, { keepsFormer: true });
  const [latest, setLatest] = useState({ found: all, text });
  const answered = isSearch && !reply.isFormer ? reply.answer : undefined;
  if (answered && answered !== latest.found) setLatest({ found: answered, text });
  const isLoading = isSearch && reply.isLoading;
  const hasFailed = isSearch && reply.hasFailed;
  const isOpen = isLoading || hasFailed || sought === '';

  return {
    text,
    setText,
    isLoading,
    hasFailed,
    shown: sought === '' ? all : latest.found,
    /** The text that nothing was found for: only an answer says so. */
    unmatched: !isOpen && latest.found.length === 0 ? latest.text : '',
  };
}

export type TemplateSearches = ReturnType<typeof useTemplateSearch>;
