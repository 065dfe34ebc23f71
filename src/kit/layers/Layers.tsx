import { GlobalLoader } from './GlobalLoader';
import { ListedLayers } from './ListedLayers';
import { openLayers } from './openLayer';

/** Everything that code opens over the application. Stands once, in the application's frame. */
export function Layers() {
  return (
    <>
      <GlobalLoader />
      <ListedLayers list={openLayers} />
    </>
  );
}
