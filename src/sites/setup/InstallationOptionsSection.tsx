/*
 * Renders a titled group of installation tiles in the order given. The platform serves as the
 * React key, so it must occur once at most in a list.
 */
import { InstallationTile } from './InstallationTile';
import type { Installation } from './installations';

interface InstallationOptionsSectionProps {
  title: string;
  installations: Installation[];
}

export function InstallationOptionsSection({
  title,
  installations,
}: InstallationOptionsSectionProps) {
  return (
    <section data-testid="installation-options-section">
      <h3>{title}</h3>
      <div className="tvx-setup__tiles" data-testid="installation-options-section-tile-container">
        {installations.map((installation) => (
          <InstallationTile key={installation.platform} {...installation} />
        ))}
      </div>
    </section>
  );
}
