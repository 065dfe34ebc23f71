// What another team deploys apart from the application: the pages of the endpoint-security product.

{
  // Undefined until init has run. The components therefore take what they need from it while they
  // render, not when this script loads.
  let React;

  const COMPUTERS = [
    { name: 'Reception 1', user: 'Lena Novak', threats: 0 },
    { name: 'Reception 2', user: 'Jonas Weber', threats: 0 },
    { name: 'Treatment Room 3', user: 'Ida Holm', threats: 1 },
    { name: 'Accounting Notebook', user: 'Emil Sand', threats: 0 },
    { name: 'Storage Terminal', user: 'Nora Fischer', threats: 0 },
  ];

  const list = { maxWidth: 700, margin: '0 24px', padding: 0, listStyle: 'none' };
  const row = {
    display: 'flex',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    padding: '12px 0',
    borderBottom: '1px solid rgb(var(--line))',
  };
  const button = {
    height: 34,
    padding: '0 12px',
    border: '1px solid rgb(var(--field-line))',
    borderRadius: 6,
    background: 'rgb(var(--control))',
    color: 'rgb(var(--ink))',
    font: 'inherit',
    cursor: 'pointer',
  };

  function Computer({ name, user, threats }) {
    const { createElement: h, useState } = React;
    // The given count is only the start. Removing a threat changes this row's state and not
    // COMPUTERS, so a row that is mounted anew shows the threat again.
    const [left, setLeft] = useState(threats);
    // One threat gives `--offline-ink`, none gives `--online-ink`.
    const color = `rgb(var(--${left ? 'offline' : 'online'}-ink))`;
    return h(
      'li',
      { style: row },
      h('div', { style: { flex: '1 0 160px' } }, h('b', null, name), h('div', null, user)),
      h('span', { style: { color } }, left ? `${left} threat found` : 'Protected'),
      left > 0 && h('button', { style: button, onClick: () => setLeft(0) }, 'Remove the threat'),
    );
  }

  function EndpointPage() {
    const { createElement: h } = React;
    // The name is the key, so two computers must not share one.
    const rows = COMPUTERS.map((computer) => h(Computer, { key: computer.name, ...computer }));
    return h('ul', { style: list }, rows);
  }

  // Each entry has the shape of a module with a default export.
  const exposed = {
    './ModuleTitle': { default: () => 'Brontel for Business' },
    './EndpointPage': { default: EndpointPage },
  };

  // The only thing that leaves this block. The application calls init first, then get with one of
  // the exposed names, and calls the function it receives for the module.
  window.Endpoint = {
    /** Takes the application's own copy of React, whichever version it has. */
    async init(shared) {
      // The entries under react are keyed, and the first is taken whatever its key. Its get
      // resolves to a function that returns the library, hence the second call.
      const [library] = Object.values(shared.react);
      React = (await library.get())();
    },
    async get(name) {
      // As get is async, an unknown name arrives as a rejected promise.
      if (!(name in exposed)) throw new Error(`Nothing is exposed as ${name}`);
      return () => exposed[name];
    },
  };
}
