/*
 * Checks the frame around a screen: the title of the document, when a header appears, and what
 * ends up in the bar.
 */
import '@/sites/sites.texts';
import { render, screen } from '@testing-library/react';
import { describe, expect, it } from 'vitest';
import { Portal } from '@/kit/layers/Portal';
import '../../tests/support/sampleSession';
import { View } from './View';

describe('the frame of a screen', () => {
  it('has a header only when the screen names one', () => {
    const { rerender } = render(<View title="SITES.TITLE">content</View>);
    // The title is set although no header is shown; the two come from separate properties.
    expect(document.title).toBe('Tarvex Pro - Sites');
    expect(screen.queryByRole('heading')).toBeNull();
    rerender(
      <View
        headerName="SITES.TITLE"
        headerSubtitle="SITES.EMPTY"
        icon="generic"
        iconMultilayer={Help}
      >
        content
      </View>,
    );
    expect(screen.getByRole('heading', { name: 'Sites' })).toBeDefined();
    expect(screen.getByRole('button', { name: 'Help' })).toBeDefined();
    // Both kinds of icon were given, and the layered one has to win over the plain one.
    expect(screen.queryByTestId('icon-generic')).toBeNull();
    expect(screen.getByText('No sites yet')).toBeDefined();
  });

  it('takes what the screen sends to its bar', () => {
    const { container } = render(
      <View rightHeaderComponent={Help}>
        <Portal to="header">Export</Portal>
        content
      </View>,
    );
    // The order of the text tells the places: first the component of the bar, then what came
    // through the portal, then the content, where Export has left nothing behind.
    expect(container.textContent).toBe('HelpExportcontent');
  });
});

function Help() {
  return <button type="button">Help</button>;
}
