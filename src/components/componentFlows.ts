import type { ComponentType } from 'react';
import type { usePopupManager } from '@/kit/layers/PopupProvider';

type Answers = Record<string, unknown>;

/** A modal that asks one thing. It gets all answers so far, its own earlier one among them. */
export interface FlowStep {
  // biome-ignore lint/suspicious/noExplicitAny: each step has properties of its own
  Component: ComponentType<any>;
  props?: Answers;
}

/**
 * Modals one after the other, as one task. A step closes with its answers, with "BACK", or with "CANCEL"
 * or nothing, which ends the flow. Resolves with the answers: whoever asked sees whether all are there.
 */
export async function componentFlows(
  { open }: Pick<ReturnType<typeof usePopupManager>, 'open'>,
  steps: readonly FlowStep[],
): Promise<Answers> {
  let answers: Answers = {};
  let index = 0;
  while (index < steps.length) {
    const { Component, props } = steps[index] as FlowStep;
    const answer: unknown = await open(Component, { ...props, ...answers }).onCloseClick();
    if (!answer || answer === 'CANCEL') break;
    if (answer === 'BACK') {
      index = Math.max(0, index - 1);
      continue;
    }
    answers = { ...answers, ...(answer as Answers) };
    index++;
  }
  return answers;
}
