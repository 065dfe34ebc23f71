import { useSyncExternalStore } from 'react';
import type { LayerList } from './layerList';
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

export function ListedLayers({ list }: { list: LayerList }) {
  const layers = useSyncExternalStore(list.subscribe, list.read);
  return layers.map(({ id, Component, props, show, close }) => (
    <Component key={id} {...props} show={show} onCloseClick={close} />
  ));
}
