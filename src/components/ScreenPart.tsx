import { type ComponentType, Suspense } from 'react';
import { lazyPart } from '@/kit/lazyPart';
import { PartMissing } from '@/kit/PartMissing';
import { Spinner } from '@/kit/Spinner';

type Load = () => Promise<ComponentType>;

const known = new WeakMap<Load, ComponentType>();

/** Made once for each part: a component that is made anew would lose what it shows. */
function componentOf(load: Load): ComponentType {
  const Part = known.get(load) ?? lazyPart(load, PartMissing);
  known.set(load, Part);
  return Part;
}

interface ScreenPartProps {
  load: Load;
  /** There is enough to see meanwhile, and it may have nothing to tell. */
  isQuiet?: boolean;
}

/** A tab or a section of a screen, whose script comes when it is first shown. */
export function ScreenPart({ load, isQuiet = false }: ScreenPartProps) {
  const Part = componentOf(load);
  return (
    <Suspense fallback={!isQuiet && <Spinner />}>
      <Part />
    </Suspense>
  );
}
