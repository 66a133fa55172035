/*
 * Answers uploads with a canned verdict drawn from the file's name and its declared type; the
 * contents play no part.
 */
import type { Context } from 'hono';
import { form, refuse, signedIn } from '../checks';
import type { Routes } from '../World';

/** A file whose name says "forbidden" breaks the guidelines. */
const verdict = (kind: string) => async (c: Context) => {
  const { file } = await form<never>(c);
  // The type is matched by prefix: "image/" admits image/png and image/jpeg. A missing file or a
  // plain text field gets the same 400.
  if (!(file instanceof File) || !file.type.startsWith(kind)) {
    throw refuse(400, `"file" must be of the type ${kind}.`);
  }
  const isForbidden = file.name.includes('forbidden');
  return c.json({
    decision: isForbidden ? 'suspend' : 'approve',
    detections: isForbidden ? ['contact_details'] : [],
  });
};

export const routes: Routes = (app, world) => {
  app.use(signedIn(world));
  app.post('/agent-background/file', verdict('image/'));
  app.post('/process-pdf/file', verdict('application/pdf'));
};
