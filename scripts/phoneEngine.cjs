/**
 * Removes what the phones' JavaScript engine lacks. It also parses dates only in ISO format, or as `toString` and
 * `toUTCString` write them.
 */
module.exports = () => {
  delete Array.fromAsync;
  delete Array.prototype.toSorted;
  const formats = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];
  for (const name of Object.getOwnPropertyNames(Intl)) if (!formats.includes(name)) delete Intl[name];
  const isUnreadable = text =>
    typeof text === 'string' && !/^(\d{4}(-|$)|(Mon|Tue|Wed|Thu|Fri|Sat|Sun)\b)/.test(text);
  globalThis.Date = new Proxy(Date, {
    construct: (date, parts, target) =>
      Reflect.construct(date, isUnreadable(parts[0]) ? [NaN] : parts, target),
  });
};
