// What a deployment of the application sets. Everything here is read once, when the page starts;
// src/platform/settings.ts lists all names with their defaults.

// Where the pivot API is. Without a protocol it is on the page's own origin.
var TARVEX_ENGINE_PROTOCOL = '';
var TARVEX_ENGINE_HOST = '';
var TARVEX_ENGINE_PORT = '';
var TARVEX_ENGINE_BASE_URL = '/portal-api/v1/';

var ERROR_REPORTING_ENABLED = false;
var ERROR_REPORTING_ENDPOINT = '';
var ERROR_REPORTING_ENV = '';
