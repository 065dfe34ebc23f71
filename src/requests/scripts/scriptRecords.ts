/** A script that a site's collector runs on devices. */
export interface CustomDriver {
  id: number;
  name: string;
  description?: string | null;
  code: string;
  /** Nothing was wrong with the code when it was checked last. */
  code_is_valid: boolean;
  last_saved_time: string;
  /** It needs a user name and a password for each device. */
  credentials_required: boolean;
  /** Both in seconds. */
  minimal_sample_period: number;
  timeout: number;
  template_id?: number;
}

/** In the list each script comes with the devices that it runs on. */
export interface ListedDriver extends CustomDriver {
  associations?: AssociationRecord[] | null;
}

export type ParameterType = 'STRING' | 'NUMBER' | 'LIST';
export type ParameterValue = string | number | null | string[];

/** What differs from device to device, such as a limit: the script finds it by its name. */
export interface NewDriverParameter {
  name: string;
  label?: string | null;
  value_type: ParameterType;
  value: ParameterValue;
}

export interface DriverParameter extends NewDriverParameter {
  id: number;
}

export type NewDriver = Partial<Omit<CustomDriver, 'id'>> & {
  name: string;
  parameters?: NewDriverParameter[];
};

/** With `store` the service keeps them for later runs. */
export interface DriverCredentials {
  username: string;
  password: string;
  store?: boolean;
}

/** A value for one device names the parameter that it stands in for. */
export interface AssociationParameter extends DriverParameter {
  custom_driver_parameter_id: number;
}

/** A script on a device, as the service sends it. */
export interface AssociationRecord {
  id: number;
  device_id: number;
  agent_id?: number;
  status?: AssociationStatus | null;
  /** Both in seconds. */
  sample_period?: number;
  minimal_sample_period?: number;
  parameters?: AssociationParameter[];
  /** How many readings of the site's allowance it takes. */
  used_variables?: number;
  custom_driver?: { id: number; name: string; credentials_required: boolean };
}

/** "DISABLED" after several failures in a row. */
export type AssociationStatus = 'ENABLED' | 'DISABLED' | (string & {});

/** A ready-made script in the list of all. */
export interface TemplateSummary {
  id: number;
  name: string;
  description: string;
  logo_url?: string | null;
  tags?: string[] | null;
  category: string;
  usage_count: number;
}

export interface ScriptTemplate extends TemplateSummary {
  version: string;
  code: string;
  sample_period_s?: number | null;
  execution_timeout_s?: number | null;
  requirements?: { credentials?: boolean; others?: string[] } | null;
  tested_on?: { name: string; version: string }[] | null;
  has_actions?: boolean;
  protocols?: string[] | null;
  /** Texts that hold lists, such as "['6']". */
  expected_variables?: { independent?: string; table?: string } | null;
  parameters?: NewDriverParameter[] | null;
}

/** Something that the check found in the code. */
export interface CodeError {
  type: string;
  message: string;
  line: number;
}

/** A function of the code that can be called from outside. */
export interface DriverFunction {
  name: string;
  label: string;
  documentation: string;
  line: number;
  valid: boolean;
}

export interface CodeInspection {
  errors: CodeError[];
  functions: DriverFunction[];
}

const RUN_ERRORS = [
  'AUTHENTICATION_ERROR',
  'GENERIC_ERROR',
  'IMPORT_NOT_ALLOWED',
  'MISSING_DEVICE_ERROR',
  'PARSING_ERROR',
  'REQUIRE_NOT_ALLOWED',
  'RESOURCE_UNAVAILABLE',
  'TIMEOUT_ERROR',
] as const;

export interface ShownTable {
  label: string;
  columnHeaders: { id: string; label: string; unit?: string | null }[];
  rows: Record<string, string>[];
}

/** How a function of a script has ended on a device, and what it showed. */
export interface ScriptRun {
  /** "success", when it did what it should. */
  outcome: string;
  error_type?: (typeof RUN_ERRORS)[number] | (string & {}) | null;
  /** Each line begins with its level: "E: The disk is full". */
  log?: string[] | null;
  tables?: ShownTable[] | null;
  variables?: { uid: string; label: string; value: string; unit?: string | null }[] | null;
}

/** What a script has read on a device: single values, and a table of its own. */
export interface ScriptReadings {
  driver_info: { driver_id: number; driverName: string };
  variables?: ScriptVariable[] | null;
  table?: ReadTable | null;
}

export interface ScriptVariable {
  id: number;
  label: string;
  value: string | null;
  unit?: string | null;
  value_update_time: string;
  has_history: boolean;
  path: string;
  metric: string;
}

export interface ReadTable {
  label: string;
  columnHeaders: {
    id: string;
    label?: string | null;
    unit?: string | null;
    /** With "{rowId}" in place of what names a row. */
    variable_path?: string | null;
    has_history: boolean;
  }[];
  /** A cell for each column that the row has a value for. */
  variableRows?: Record<string, { id: number; value: string | null } | null>[] | null;
}
