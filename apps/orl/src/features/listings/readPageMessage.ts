const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

function parse(text: string) {
  try {
    return Object(JSON.parse(text));
  } catch {
    return {};
  }
}

/** What the web applications of the listings post. A text that is missing is empty. */
export function readPageMessage(text: string) {
  const { action, payload } = parse(text);
  const { status, listingId, id, page, url, listingTitle } = Object(payload);
  return {
    action: textOf(action),
    payload: {
      status: textOf(status),
      listingId: textOf(listingId),
      id: textOf(id),
      /** The name of the page that the app is asked to open. */
      page: textOf(page),
      url: textOf(url),
      listingTitle: textOf(listingTitle),
    },
  };
}

export type PagePayload = ReturnType<typeof readPageMessage>['payload'];
