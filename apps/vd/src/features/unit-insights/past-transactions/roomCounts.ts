const forms = [/^(\d+)$/, /All (\d+)-Beds?/i, /^(\d+) Bed (\d+) Bath$/i];

function roomsOf([first = '']: readonly string[] = []) {
  const [, bedrooms = '0', bathrooms = '0'] =
    forms.map((form) => form.exec(first)).find((match) => match) ?? [];
  return { bedrooms, bathrooms };
}

// Of a selection of unit types only the first counts: a group stands before its parts.

export const getBedroomCountFromSelection = (selection?: readonly string[]) =>
  roomsOf(selection).bedrooms;

export const getBathroomCountFromSelection = (selection?: readonly string[]) =>
  roomsOf(selection).bathrooms;
