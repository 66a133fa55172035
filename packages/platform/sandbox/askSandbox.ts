import { buildSettings, type ServiceName } from '@platform/settings';

/**
 * In the browser the sandbox stands in for the outside services. Posts when a body is given, and
 * resolves with the JSON of the reply.
 */
export async function askSandbox<T = unknown>(service: ServiceName, path: string, body?: unknown) {
  const response = await fetch(buildSettings.ORIGINS[service] + path, {
    ...(body !== undefined && { method: 'POST', body: JSON.stringify(body) }),
    headers: { 'Content-Type': 'application/json' },
    keepalive: true,
  });
  if (!response.ok) throw new Error(`${service}${path} answered ${response.status}`);
  return (await response.json()) as T;
}
