export type ServiceCall = { service: string; name: string; details?: unknown };

/** What was asked of phone services that a browser doesn't have, newest last. */
export const serviceLog: ServiceCall[] = [];
Object.assign(globalThis, { serviceLog });

export function record(service: string, name: string, details?: unknown) {
  serviceLog.push({ service, name, details });
  if (serviceLog.length > 200) serviceLog.shift();
}
