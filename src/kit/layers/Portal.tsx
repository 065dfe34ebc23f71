import { type ReactNode, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import { createPortal } from 'react-dom';
import { classNames } from '../htmlEnhancer';
import { portalTargets } from './portalTargets';

interface PortalProps {
  children: ReactNode;
  /** The name of a `PortalTarget`; none, or "body", is the page itself. */
  to?: string;
  /** False keeps the content where it is. */
  detach?: boolean;
  className?: string;
  elementClass?: string;
}

/** Moves a piece of a screen into another place of the page, such as the header of its view. */
export function Portal({
  children,
  to = 'body',
  detach = true,
  className,
  elementClass,
}: PortalProps) {
  const place = useRef<HTMLDivElement>(null);
  const [container] = useState(() => document.createElement('div'));
  const target = useSyncExternalStore(portalTargets.subscribe, () => portalTargets.find(to));
  container.className = classNames('detach__container', elementClass);

  useLayoutEffect(() => {
    const destination = detach ? target : place.current;
    // With no such target on the page, the content stays where it is.
    if (destination) destination.append(container);
    else if (!container.isConnected) place.current?.append(container);
  }, [detach, target, container]);
  useLayoutEffect(() => () => container.remove(), [container]);

  return (
    <div ref={place} className={className}>
      {createPortal(children, container)}
    </div>
  );
}

/** Where the portals of this name put their content. */
export function PortalTarget({ name }: { name: string }) {
  const element = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    if (element.current) return portalTargets.add(name, element.current);
  }, [name]);
  return <div ref={element} className="tvx-portal-target" />;
}
