// Loaded after config_variables.js: a hosted edition replaces this file to change single settings.
