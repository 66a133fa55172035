const formats = new Map<string, Intl.NumberFormat>();

/**
 * A phone's script engine makes a formatter for every number that it writes, which takes an Android
 * milliseconds each: a list of figures stood still. Here it makes one for each way of writing.
 */
Number.prototype.toLocaleString = function (
  this: number,
  locales?: Intl.LocalesArgument,
  options?: Intl.NumberFormatOptions,
) {
  const key = `${locales} ${JSON.stringify(options)}`;
  const format = formats.get(key) ?? new Intl.NumberFormat(locales, options);
  formats.set(key, format);
  return format.format(this);
};
