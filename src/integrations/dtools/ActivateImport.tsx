import './dtools.labels.texts';
import { useRouter } from '@uirouter/react';
import { type FormEvent, useEffect, useEffectEvent, useRef, useState } from 'react';
import { cameFrom } from '@/components/cameFrom';
import { tellDemo } from '@/components/tellDemo';
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { Field } from '@/kit/form/Field';
import { PasswordInput } from '@/kit/form/PasswordInput';
import { isDemo } from '@/platform/demo';
import { inject } from '@/platform/injector';
import { runAfter } from '@/platform/lifetime';
import { SettingsPage } from '@/sites/site/settings/SettingsPage';
import { translate } from './dtools.texts';
import { currentImport, noteWayIn, readProjects } from './importFlow';
import './ActivateImport.css';

/** So long a browser takes to fill in what it has remembered. */
const UNTIL_FILLED = 500;

/** Asks for the key of the planning service. One that the browser fills in leads on by itself. */
export function ActivateImport() {
  const { stateService, globals } = useRouter();
  const field = useRef<HTMLInputElement>(null);
  const isTyping = useRef(false);
  const [apiKey, setApiKey] = useState('');
  const [isMissing, setMissing] = useState(false);
  const [start] = useState(() => {
    if (cameFrom(['app.agent.dtools_projects'])) {
      return currentImport()?.isFromSite ? 'STEP_BACK' : 'LEAVE';
    }
    if (!cameFrom(['app.agent'])) return 'ASK';
    return globals.params.loadController ? 'CONNECT' : 'LEAVE';
  });
  const userName = inject('userService').getUser().name ?? '';

  async function connect(key: string) {
    const projects = await readProjects(key);
    // Whoever went Back while it took stays where they are.
    if (projects && stateService.is('app.agent.dtools_activate')) {
      noteWayIn(start === 'CONNECT');
      stateService.go('app.agent.dtools_projects');
    }
  }

  const begin = useEffectEvent((screen: AbortSignal) => {
    if (start === 'LEAVE') stateService.go('app.agent', {}, { location: 'replace' });
    // The site stands there already: it would come twice.
    if (start === 'STEP_BACK') runAfter(0, () => history.back(), screen);
    if (start !== 'CONNECT') return;
    runAfter(
      UNTIL_FILLED,
      () => {
        const filledIn = field.current?.value;
        if (!filledIn || isTyping.current || isDemo()) return;
        // No password that anything else has put there may go out.
        if (field.current?.matches(':autofill')) void connect(filledIn);
      },
      screen,
    );
  });
  useEffect(() => {
    const screen = new AbortController();
    begin(screen.signal);
    return () => screen.abort();
  }, []);

  function submit(event: FormEvent) {
    event.preventDefault();
    // A browser may have filled it in without a word.
    const key = (field.current?.value ?? apiKey).trim();
    if (isDemo()) void tellDemo(translate('DTOOLS.DEMO'));
    else if (key) void connect(key);
    else setMissing(true);
  }

  if (start === 'LEAVE' || start === 'STEP_BACK') return null;
  return (
    <SettingsPage
      title={translate('DTOOLS.ACTIVATE.TITLE')}
      wayBack={{ to: 'app.agent', label: translate('DTOOLS.BACK') }}
    >
      <TitledCard title={translate('DTOOLS.NAME')} hint={translate('DTOOLS.ACTIVATE.HINT')}>
        <form
          name={`${userName}-dtools-key`}
          className="tvx-dtools-key"
          onSubmit={submit}
          noValidate
          // Half a key must not be sent. A browser that fills it in tells of a press without a key.
          onKeyDown={({ nativeEvent }) => {
            if (nativeEvent.key) isTyping.current = true;
          }}
        >
          <input
            type="text"
            name="username"
            autoComplete="username"
            aria-label={translate('DTOOLS.ACTIVATE.USER')}
            value={`${userName}-dtools-username`}
            readOnly
            hidden
          />
          <Field
            label={translate('DTOOLS.ACTIVATE.API_KEY')}
            required
            value={apiKey}
            refusal={isMissing && !apiKey ? translate('KIT.REQUIRED') : undefined}
            onChange={setApiKey}
          >
            {({ value: _typed, ...control }) => (
              // The browser's own value counts: one that it fills in may come without an event.
              <PasswordInput {...control} ref={field} name="key" autoComplete="current-password" />
            )}
          </Field>
          <Button submits variant="positive">
            {translate('DTOOLS.ACTIVATE.SUBMIT')}
          </Button>
        </form>
      </TitledCard>
    </SettingsPage>
  );
}
