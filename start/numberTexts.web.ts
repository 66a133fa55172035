// Browsers keep their formatters.
