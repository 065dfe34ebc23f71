import type { ComponentType } from 'react';
import type { usePopupManager } from '@/kit/layers/PopupProvider';

type Answers = Record<string, unknown>;

/** A modal that asks one thing. It gets all answers so far, its own earlier one among them. */
export interface FlowStep {
  // biome-ignore lint/suspicious/noExplicitAny: each step has properties of its own
  Component: ComponentType<any>;
  props?: Answers;
  /** By the answers so far; a step that isn't needed is passed over. */
  isNeeded?: (answers: Answers) => boolean;
}

/**
 * Modals one after the other, as one task. A step closes with its answers, with "BACK", or with "CANCEL"
 * or nothing, which ends the flow. Resolves with the answers: whoever asked sees whether all are there.
 */
export async function componentFlows(
  { open }: Pick<ReturnType<typeof usePopupManager>, 'open'>,
  steps: readonly FlowStep[],
  /** Where somebody had left off, with what is known from then. */
  start: { index: number; answers: Answers } = { index: 0, answers: {} },
): Promise<Answers> {
  let { index, answers } = start;
  const isNeeded = (step: FlowStep | undefined) => step?.isNeeded?.(answers) !== false;
  while (index < steps.length) {
    const { Component, props } = steps[index] as FlowStep;
    const answer: unknown = await open(Component, { ...props, ...answers }).onCloseClick();
    if (!answer || answer === 'CANCEL') break;
    if (answer === 'BACK') {
      const former = steps.slice(0, index).findLastIndex(isNeeded);
      index = Math.max(0, former);
      continue;
    }
    answers = { ...answers, ...(answer as Answers) };
    do index++;
    while (index < steps.length && !isNeeded(steps[index]));
  }
  return answers;
}
