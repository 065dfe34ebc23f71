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
  const [latest, setLatest] = useState(all);
  const answered = isSearch && !reply.isFormer ? reply.answer : undefined;
  if (answered && answered !== latest) setLatest(answered);

  return {
    text,
    setText,
    isLoading: isSearch && reply.isLoading,
    hasFailed: isSearch && reply.hasFailed,
    shown: sought === '' ? all : latest,
  };
}

export type TemplateSearches = ReturnType<typeof useTemplateSearch>;
