/*
 * Draws a small list screen for the gallery: a sample site is opened first, then the API keys are
 * asked for and shown in a table whose last column deletes a key. List and button meet in the
 * `apiKeys` question: the list reads its answer, and a deletion names it in `renews`.
 */
import { useEffect, useState } from 'react';
import { question } from '@/api/question';
import { useAnswer } from '@/api/useAnswer';
import { useWrite } from '@/api/useWrite';
import { Button } from '@/kit/Button';
import { translate } from '@/kit/kit.texts';
import { Placeholder } from '@/kit/Placeholder';
import { Spinner } from '@/kit/Spinner';
import type { Column } from '@/kit/table/column';
import { inject } from '@/platform/injector';
import { type ApiKey, apiKeyHandler } from '@/requests/account/apiKeyHandler';
import { openSampleSite } from '../../../gallery/Calls';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { TableWrapper } from './TableWrapper';

export const entry: GalleryEntry = {
  name: 'A list screen',
  use: 'The whole of a small screen: what it asks, its table, and an action that can be refused.',
  examples: { 'The keys of an account': SignedIn },
  isDrawnOnce: true,
};

/** A file of its own, beside the screen. */
const apiKeys = question('apiKeys', (lifetime) => apiKeyHandler.getAPIKeys(lifetime));

const columns: Column<ApiKey>[] = [
  { id: 'name', title: 'Name', value: ({ name }) => name, filter: 'text' },
  { id: 'scope', title: 'May', value: ({ scope }) => scope.join(', '), filter: 'choice' },
  {
    id: 'delete',
    title: '',
    width: 110,
    pinned: 'right',
    // Each row has a component of its own, so a running deletion makes only its own button busy.
    cell: (apiKey) => <DeleteApiKey apiKey={apiKey} />,
  },
];

function ApiKeyList() {
  const { answer, hasFailed, askAgain } = useAnswer(apiKeys());
  return (
    <TableWrapper
      aria-label="API keys"
      columns={columns}
      data={answer}
      hasFailed={hasFailed}
      onTryAgain={askAgain}
      initialSortBy={[{ id: 'name', desc: false }]}
      empty={<Placeholder iconName="lock" title="No API keys yet" />}
    />
  );
}

/** Asks first. While it runs the button is busy; a refusal is told, and the row stays. */
function DeleteApiKey({ apiKey: { id, name } }: { apiKey: ApiKey }) {
  // Nothing here takes the row out of the table; the list relies on `renews` naming the same
  // question that it reads.
  const deletion = useWrite(() => apiKeyHandler.deleteAPIKey(id), {
    failed: 'SOMETHING_WENT_WRONG',
    renews: [apiKeys],
  });

  async function askAndDelete() {
    const isSure = await inject('tvxPopup').confirm({
      type: 'negative',
      iconClass: 'delete',
      title: `Delete “${name}”?`,
      subTitle: 'Programs that use this key can no longer read your data.',
      okText: translate('YES_REMOVE'),
      okType: 'tvx-destructive',
    });
    // A falsy answer from the popup ends here, before anything is sent.
    if (isSure) await deletion.run();
  }

  return (
    <Button
      height="small"
      aria-label={`Delete ${name}`}
      loading={deletion.isBusy}
      onClick={() => void askAndDelete()}
    >
      Delete
    </Button>
  );
}

function SignedIn() {
  const [isReady, setReady] = useState(false);
  // The list mounts only after the site has opened, so its question isn't asked earlier. The empty
  // dependencies open the site once per mount, and `void` keeps the promise from being returned to
  // React as a cleanup.
  useEffect(() => void openSampleSite().then(() => setReady(true)), []);
  return isReady ? <ApiKeyList /> : <Spinner />;
}
