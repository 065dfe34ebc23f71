/*
 * Serves the calls by which a company's users create, rename, reorder, fill and delete dashboards
 * and the widgets on them. A handler first finds its record through dashboardFor or widgetFor,
 * which look only among the dashboards of the caller's employer, and then changes that object in
 * place. Request bodies are read, and where rules exist checked, before the first write, so a
 * refusal leaves the records as they were. Widgets live inside their dashboard and disappear with
 * it.
 */
import type { Context } from 'hono';
import { isOneOf, isWhole, refuseNonsense } from '../core/changes';
import { notFound, Refusal, refuseOtherFields } from '../core/refusal';
import { created, done, nextId } from '../core/resources';
import type { AddRoutes, OnUser } from '../core/routes';
import type { Configuration, Dashboard, StoredColumn, Widget } from './dashboards.records';

/**
 * Counted for each company, not for each user.
 */
const MOST_DASHBOARDS = 50;

const isName = (name: unknown) => typeof name === 'string' && name.length > 0 && name.length <= 255;

interface NewWidget {
  name: string;
  type: Widget['type'];
  entity_name?: 'AGENT';
  configuration_type?: string;
}

/**
 * The fields a table's configuration may carry. The columns come beside it in the request and are
 * joined to it by the handler.
 */
const CONFIGURATION = [
  'type',
  'sub_type',
  'variable_prefix',
  'overlay_id',
  'variable_cluster_name',
  'custom_driver_id',
];
const COLUMN = {
  field: (field: unknown) => typeof field === 'string' && field !== '',
  label: isName,
  type: () => true,
  value_type: isOneOf(undefined, 'STRING', 'INT', 'ENUM'),
  size: (size: unknown) => Number(size) > 0,
  pinned: isOneOf('LEFT', 'RIGHT', 'NOT_PINNED'),
  // A null passes too, since typeof null is 'object'.
  sort: (sort: unknown) => typeof sort === 'object',
  is_identifier: isOneOf(true, false, undefined),
  path: () => true,
};

/** Walls of tables: a company's people see the same ones, and its team members only look. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  const { records } = world;
  const dashboardsOf = (c: Context<OnUser>) => records.dashboards.get(c.var.user.employer_id);
  // Throws when nothing is found, so handlers need no check of their own. A dashboard of another
  // company is answered just like one that does not exist.
  const dashboardFor = (c: Context<OnUser>): Dashboard => {
    const { dashboard } = c.req.param() as { dashboard: string };
    const found = dashboardsOf(c).get(Number(dashboard));
    if (!found) throw notFound('dashboard');
    return found;
  };
  const widgetFor = (c: Context<OnUser>): Widget => {
    const { widget } = c.req.param() as { widget: string };
    // Looked up inside the dashboard of the path, so a widget addressed under the wrong dashboard
    // is not found.
    const found = dashboardFor(c).widgets.get(Number(widget));
    if (!found) throw notFound('widget');
    return found;
  };
  // Only digits match, so Number never turns these parameters into NaN.
  const one = '/dashboard/:dashboard{[0-9]+}';
  const oneWidget = `${one}/widget/:widget{[0-9]+}`;

  user.post('/dashboard', async (c) => {
    const dashboards = dashboardsOf(c);
    const given = await c.req.json<{ name: string }>();
    refuseNonsense(given, { name: isName });
    if (dashboards.size >= MOST_DASHBOARDS) throw new Refusal(403, 'DASHBOARD_LIMIT_EXCEEDED');
    const id = nextId(dashboards);
    // The -1 covers an empty wall, where Math.max alone would give -Infinity: the first dashboard
    // gets 0. With orders 0, 1 and 4 the next one gets 5.
    const last = Math.max(-1, ...[...dashboards.values()].map((other) => other.display_order));
    dashboards.set(id, { id, name: given.name, display_order: last + 1, widgets: new Map() });
    return created(c, id);
  });
  user.put(one, async (c) => {
    const dashboard = dashboardFor(c);
    const given = await c.req.json<{ name: string }>();
    refuseNonsense(given, { name: isName });
    dashboard.name = given.name;
    return c.json({ id: dashboard.id, name: dashboard.name });
  });
  user.delete(one, (c) => {
    // Leaves a gap in display_order, which lasts until a dashboard is next moved.
    dashboardsOf(c).delete(dashboardFor(c).id);
    return done(c);
  });
  user.put(`${one}/order`, async (c) => {
    const dashboard = dashboardFor(c);
    // The moved dashboard is taken out first, so others.length is a valid place and means the end.
    const others = [...dashboardsOf(c).values()]
      .filter((other) => other !== dashboard)
      .sort((a, b) => a.display_order - b.display_order);
    const given = await c.req.json<{ display_order: number }>();
    refuseNonsense(given, { display_order: isWhole(0, others.length) });
    // With A, B, C and A sent to place 1, others is B, C and becomes B, A, C. All are then
    // numbered again from 0, which also closes gaps.
    others.splice(given.display_order, 0, dashboard);
    for (const [place, other] of others.entries()) other.display_order = place;
    return done(c);
  });

  user.post(`${one}/widget`, async (c) => {
    const { widgets } = dashboardFor(c);
    const given = await c.req.json<NewWidget>();
    refuseNonsense(given, {
      name: isName,
      type: isOneOf('STATIC_TABLE', 'VARIABLE_TABLE'),
      entity_name: isOneOf('AGENT'),
      configuration_type: isName,
    });
    // Numbers are unique across all dashboards.
    const all = dashboardsOf(c).values();
    // Takes the highest number that nextId proposes for any dashboard: proposals of 4 and 7 give
    // 7. The list has at least the dashboard found above, so the result is never -Infinity.
    const id = Math.max(...[...all].map((dashboard) => nextId(dashboard.widgets)));
    // A widget shows devices unless AGENT is asked for. The configuration type moves into the
    // nested configuration, so it must not stay in rest.
    const { configuration_type = '', entity_name = 'DEVICE', ...rest } = given;
    widgets.set(id, {
      ...rest,
      id,
      entity_name,
      configuration: { type: configuration_type, columns: [] },
      custom_filter_id: null,
      data_source: {},
    });
    return created(c, id);
  });
  user.put(oneWidget, async (c) => {
    const widget = widgetFor(c);
    const given = await c.req.json<{ name: string }>();
    refuseNonsense(given, { name: isName });
    widget.name = given.name;
    return done(c);
  });
  user.delete(oneWidget, (c) => {
    dashboardFor(c).widgets.delete(widgetFor(c).id);
    return done(c);
  });
  user.put(`${oneWidget}/configuration/table`, async (c) => {
    const widget = widgetFor(c);
    const given = await c.req.json<{ columns: StoredColumn[]; configuration: Configuration }>();
    refuseOtherFields(given, ['columns', 'configuration']);
    refuseOtherFields(given.configuration, CONFIGURATION);
    for (const column of given.columns) refuseNonsense(column, COLUMN);
    // Replaces the whole configuration: settings left out of the request are gone afterwards.
    // Every column has been checked by now, so one bad column changes nothing.
    widget.configuration = { ...given.configuration, columns: given.columns };
    return done(c);
  });
  user.put(`${oneWidget}/data-source`, async (c) => {
    const widget = widgetFor(c);
    widget.data_source = await c.req.json<object>();
    return c.json(widget.data_source);
  });
  user.post(`${oneWidget}/custom-filter/:filter{[0-9]+}`, (c) => {
    const widget = widgetFor(c);
    const filter = records.savedFilters.get(c.var.user.id).get(Number(c.req.param('filter')));
    if (!filter) throw notFound('custom filter');
    // A filter made for one kind of entity cannot narrow a table of the other kind.
    if (filter.entity_name !== widget.entity_name) throw new Refusal(400, 'OTHER_ENTITY');
    widget.custom_filter_id = filter.id;
    return done(c);
  });
};
