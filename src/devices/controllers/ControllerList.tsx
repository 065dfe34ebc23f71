/*
 * Asks the question it is handed and turns the answer into cards inside the common frame for a
 * kind of node. The caller supplies both the question and the function that draws a controller, so
 * Zigbee and Cresnet share the same list. That function goes straight to map, so it has to put a
 * key on the card it returns. An answer without controllers gives a placeholder instead.
 */
import type { ReactNode } from 'react';
import type { Question } from '@/api/question';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { Placeholder } from '@/kit/Placeholder';
import { translate } from './controllers.texts';
import { NodeScreen } from './NodeScreen';
import type { NodeKind } from './siteControllers';

interface ControllerListProps<Controller> {
  kind: NodeKind;
  question: Question<Controller[]>;
  /** The card of a controller. */
  children: (controller: Controller) => ReactNode;
}

/** All controllers of a kind, with their nodes. */
export const ControllerList = <Controller,>({
  kind,
  question,
  children,
}: ControllerListProps<Controller>) => (
  <NodeScreen kind={kind}>
    <Loaded reply={useAnswer(question)}>
      {(controllers) =>
        controllers.length > 0 ? (
          <div className="tvx-nodes__cards">{controllers.map(children)}</div>
        ) : (
          <Placeholder
            iconName={kind}
            title={translate('CONTROLLERS.NONE')}
            hint={translate('CONTROLLERS.NONE_HINT')}
          />
        )
      }
    </Loaded>
  </NodeScreen>
);
