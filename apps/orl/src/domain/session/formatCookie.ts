/** A cookie, with the attributes that stand behind it. */
type Cookie = Partial<Record<string, string>> & { value: string };

const nextCookie = /, (?=[A-Za-z_][\w-]+=)/;

const pairOf = (text: string) => {
  const [name = '', value = ''] = text.trim().split(/=(.*)/s);
  return { name, value };
};

/** Reads "set-cookie", in which several cookies stand with commas between, as do the parts of a date. */
export function formatCookie(text: string) {
  const cookies: Partial<Record<string, Cookie>> = {};
  for (const segment of text.split(nextCookie)) {
    const [{ name, value } = pairOf(''), ...attributes] = segment.split(';').map(pairOf);
    const given = attributes.filter((attribute) => attribute.name && attribute.value);
    cookies[name] = {
      value,
      ...Object.fromEntries(given.map((it) => [it.name.toLowerCase(), it.value])),
    };
  }
  const { auth: _, authExtra: __, ...others } = cookies;
  return others;
}
