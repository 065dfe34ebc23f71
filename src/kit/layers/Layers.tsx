import { ListedLayers } from './ListedLayers';
import { openLayers } from './openLayer';
import { TvxGlobalLoader } from './TvxGlobalLoader';

/** Everything that code opens over the application. Stands once, in the application's frame. */
export function Layers() {
  return (
    <>
      <TvxGlobalLoader />
      <ListedLayers list={openLayers} />
    </>
  );
}
