import { Box } from '../Box';
import { Button } from '../Button';
import { translate } from '../kit.texts';
import { Placeholder } from '../Placeholder';
import './PopupFrame.css';

/** Stands in a popup, modal or menu whose content breaks: the screen behind it stays usable. */
export const BrokenLayer = ({ onClose }: { onClose(): void }) => (
  <Box p="lg" className="tvx-popup">
    <Placeholder role="alert" iconName="alert" title={translate('KIT.CANT_BE_SHOWN')}>
      <Button onClick={() => onClose()}>{translate('CLOSE')}</Button>
    </Placeholder>
  </Box>
);
