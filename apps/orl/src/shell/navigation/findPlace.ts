import { CONFIG } from '../deep-links/CONFIG';

interface Place {
  screens?: Record<string, unknown>;
}

interface Target {
  name: string;
  params?: object;
}

/** The way from the root stack to a route that lies in a navigator which is not open yet. */
export function findPlace(
  name: string,
  params?: object,
  { screens = {} }: Place = CONFIG,
): Target | undefined {
  if (name in screens) return { name, params };
  for (const [parent, place] of Object.entries(screens)) {
    const inside: Target | undefined = findPlace(name, params, Object(place));
    if (inside) return { name: parent, params: { screen: inside.name, params: inside.params } };
  }
}
