const escaped = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

interface Property {
  /** Of the project. */
  name?: string;
  /** What kind of home it is. */
  typeText?: string;
}

/**
 * The title without the rooms and the kind of home, which stand below it wherever a listing is shown:
 * "Holland Grove Residences" of "Holland Grove Residences, 3-bedroom Apartment".
 */
export function getListingName(title: string, property?: Property) {
  const { name, typeText = '' } = property ?? {};
  const ends = typeText ? [', ', ` ${typeText}`] : [', '];
  if (name && ends.some((end) => title.startsWith(name + end))) return name;
  const type = escaped(typeText);
  const ending = new RegExp(`(, (\\d+-\\S+ )?${type}| ${type} \\d+ \\S+)$`);
  return typeText ? title.replace(ending, '') : title;
}
