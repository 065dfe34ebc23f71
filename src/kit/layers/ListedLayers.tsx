/*
 * Draws the layers of a list, each in the window it was opened for and behind its own boundary, so
 * one that breaks can still be closed.
 */
import { useSyncExternalStore } from 'react';
import { Boundary } from '../Boundary';
import { BrokenLayer } from './BrokenLayer';
import type { LayerList } from './layerList';
import { ModalLayer } from './ModalLayer';
import { NewWindowContext } from './useNewWindow';

export function ListedLayers({ list }: { list: LayerList }) {
  // React compares results of read by identity: it must return the same array until the list
  // changes.
  const layers = useSyncExternalStore(list.subscribe, list.read);
  return layers.map(({ id, Component, props, show, window, close }) => (
    <NewWindowContext key={id} value={window}>
      <Boundary
        fallback={
          <ModalLayer show={show} onHide={() => close()}>
            <BrokenLayer onClose={close} />
          </ModalLayer>
        }
      >
        <Component {...props} show={show} onCloseClick={close} />
      </Boundary>
    </NewWindowContext>
  ));
}
