/*
 * Offers the map in three file formats, from a button and a layer anchored to it. Choosing a
 * format closes the layer and hands its kind to onExport, which does the work. Until that promise
 * is fulfilled the entry of this format stays disabled, while the others can still be started.
 */
import { useState } from 'react';
import { Button } from '@/kit/Button';
import { AnchoredLayer } from '@/kit/layers/AnchoredLayer';
import { listKeys } from '@/kit/listKeys';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from './export.texts';
import type { ExportKind } from './exportFileName';

/**
 * The const assertion keeps each kind a literal, so start accepts it as an ExportKind; as plain
 * strings the entries would not type-check.
 */
const files = [
  { kind: 'png', icon: 'map-picture', text: 'NETWORK_TOPOLOGY.DOWNLOAD_MAP.PICTURE', type: 'PNG' },
  { kind: 'svg', icon: 'map-drawing', text: 'NETWORK_TOPOLOGY.DOWNLOAD_MAP.DRAWING', type: 'SVG' },
  { kind: 'excel', icon: 'map-sheet', text: 'NETWORK_TOPOLOGY.DOWNLOAD_MAP.SHEET', type: 'XLSX' },
] as const;

interface ExportMenuProps {
  disabled: boolean;
  onExport: (kind: ExportKind) => Promise<void>;
}

/** The map as a file. */
export function ExportMenu({ disabled, onExport }: ExportMenuProps) {
  // Held in state rather than in a ref: storing the element renders again, and so the layer
  // receives its anchor once the button is mounted.
  const [button, setButton] = useState<HTMLButtonElement | null>(null);
  const [isOpen, setOpen] = useState(false);
  // A list, since exports may overlap: starting png and then svg gives both, and when png is done
  // svg alone remains.
  const [inProgress, setInProgress] = useState<readonly ExportKind[]>([]);
  async function start(kind: ExportKind) {
    setOpen(false);
    // Both changes use the updater form, because another export may start or end during the await
    // and a list captured earlier would be out of date.
    setInProgress((kinds) => [...kinds, kind]);
    await onExport(kind);
    setInProgress((kinds) => kinds.filter((one) => one !== kind));
  }
  return (
    <>
      <Button
        ref={setButton}
        disabled={disabled}
        aria-label={translate('NETWORK_TOPOLOGY.DOWNLOAD_MAP.EXPORT')}
        aria-expanded={isOpen}
        leftIcon={<SvgIcon iconName="download" size={2} />}
        onClick={() => setOpen(!isOpen)}
      >
        <span className="tvx-map-screen__word">
          {translate('NETWORK_TOPOLOGY.DOWNLOAD_MAP.EXPORT')}
        </span>
      </Button>
      <AnchoredLayer
        anchor={button}
        isOpen={isOpen}
        onClose={() => setOpen(false)}
        placement="bottom-end"
        distance={8}
        className="tvx-map-options tvx-map-options--files"
        onKeyDown={(event) => listKeys(event, 'button')}
      >
        {files.map(({ kind, icon, text, type }) => (
          <button
            key={kind}
            type="button"
            disabled={inProgress.includes(kind)}
            onClick={() => void start(kind)}
          >
            <SvgIcon iconName={icon} size={2} />
            {translate(text)}
            <small>{type}</small>
          </button>
        ))}
      </AnchoredLayer>
    </>
  );
}
