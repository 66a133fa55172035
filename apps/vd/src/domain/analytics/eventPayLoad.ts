/** Events carry their details as one JSON text; what is undefined is left out of it. */
export const eventPayLoad = (details: object) => ({ eventPayLoad: JSON.stringify(details) });
