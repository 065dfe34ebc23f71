import { type ComponentType, type ReactNode, Suspense } from 'react';
import { Boundary } from '@/kit/Boundary';
import { LoadingBox } from '@/kit/LoadingBox';
import { lazyPart } from '@/kit/lazyPart';
import { PartMissing } from '@/kit/PartMissing';

type Load = () => Promise<ComponentType>;

const known = new WeakMap<Load, ComponentType>();

/** Made once for each part: a component that is made anew would lose what it shows. */
function componentOf(load: Load, Missing?: () => ReactNode): ComponentType {
  const Part = known.get(load) ?? lazyPart(load, Missing);
  known.set(load, Part);
  return Part;
}

interface ScreenPartProps {
  load: Load;
  /** Stands there until the script has come. */
  fallback?: ReactNode;
  /** Left out without a word where it does not come or breaks. */
  isExtra?: boolean;
}

/**
 * A tab or a card of a screen, whose script comes when it is first shown. One that breaks says so in its
 * place, and the others stay.
 */
export function ScreenPart({
  load,
  fallback = <LoadingBox loading width="100%" center="both" />,
  isExtra = false,
}: ScreenPartProps) {
  const Part = componentOf(load, isExtra ? undefined : PartMissing);
  return (
    <Boundary fallback={isExtra ? null : <PartMissing />}>
      <Suspense fallback={fallback}>
        <Part />
      </Suspense>
    </Boundary>
  );
}
