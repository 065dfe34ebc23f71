import {
  createContext,
  type HTMLAttributes,
  type ReactNode,
  use,
  useLayoutEffect,
  useMemo,
  useState,
} from 'react';
import { createPortal } from 'react-dom';
import { Boundary } from '../Boundary';
import { PartMissing } from '../PartMissing';
import { ModalContext } from './ModalLayer';
import { PlacedNode } from './PlacedNode';
import { NewWindowContext, type NewWindowContext as Window } from './useNewWindow';

interface KeptContent {
  children: ReactNode;
  /** Where it is shown now: layers that it opens belong there. */
  window?: Window;
  modal?: HTMLDialogElement | null;
}

interface Kept extends KeptContent {
  node: HTMLElement;
  isInSight: boolean;
}

interface KeepAliveRegistry {
  /** Keeps the content under its id, in place of what was there, and returns its element. */
  mount(id: string, content: KeptContent): HTMLElement;
  /** Its place has gone: the content stays as it is, out of sight. */
  hide(id: string): void;
  /** Forgets the content, which unmounts. */
  uncache(id: string): void;
}

/** For the owner of kept content, who drops it once it is of no more use. */
export const KeepAliveContext = createContext<KeepAliveRegistry | null>(null);

const InSightContext = createContext(true);

/** For kept content: whether it is shown. What nobody sees needs no fresh values. */
export const useIsInSight = (): boolean => use(InSightContext);

/** Keeps the content of every `KeepAlive` below it mounted, shown or not. */
export function KeepAliveProvider({ children }: { children: ReactNode }) {
  const [kept, setKept] = useState<ReadonlyMap<string, Kept>>(new Map());
  const registry = useMemo<KeepAliveRegistry>(() => {
    const nodes = new Map<string, HTMLElement>();
    return {
      mount(id, content) {
        const node = nodes.get(id) ?? document.createElement('div');
        nodes.set(id, node);
        setKept((before) => new Map(before).set(id, { ...content, node, isInSight: true }));
        return node;
      },
      hide: (id) =>
        setKept((before) => {
          const content = before.get(id);
          return content ? new Map(before).set(id, { ...content, isInSight: false }) : before;
        }),
      uncache(id) {
        nodes.delete(id);
        setKept((before) => new Map([...before].filter(([other]) => other !== id)));
      },
    };
  }, []);
  return (
    <KeepAliveContext value={registry}>
      {[...kept].map(([id, { node, children: content, window, modal, isInSight }]) =>
        createPortal(
          <NewWindowContext value={window ?? { isOpen: false }}>
            <ModalContext value={modal ?? null}>
              <InSightContext value={isInSight}>
                {/* It stands beside the screens: without this it would take all of them along. */}
                <Boundary fallback={<PartMissing />}>{content}</Boundary>
              </InSightContext>
            </ModalContext>
          </NewWindowContext>,
          node,
          id,
        ),
      )}
      {children}
    </KeepAliveContext>
  );
}

interface KeepAliveProps extends HTMLAttributes<HTMLDivElement> {
  id: string;
}

/** Shows content that outlives it: filters in a closed list, widgets of a dashboard that is away. */
export function KeepAlive({ id, children, ...props }: KeepAliveProps) {
  const registry = use(KeepAliveContext);
  const window = use(NewWindowContext);
  const modal = use(ModalContext);
  const [node, setNode] = useState<HTMLElement>();
  useLayoutEffect(() => {
    setNode(registry?.mount(id, { children, window, modal }));
  }, [registry, id, children, window, modal]);
  useLayoutEffect(() => () => registry?.hide(id), [registry, id]);
  return node && <PlacedNode {...props} node={node} />;
}
