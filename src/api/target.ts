import { ApiOrigins, UpdateKeys } from '@/base/settings';
import { getBundleId } from '@/platform/device';
import { OS } from '@/platform/system';

export const AppTargets = { PRODUCTION: 'production', STAGING: 'staging', DEV: 'dev' } as const;
export type AppTargetName = (typeof AppTargets)[keyof typeof AppTargets];

export function targetOf(bundleId: string): AppTargetName {
  if (bundleId.includes('dev')) return AppTargets.DEV;
  return bundleId.includes('staging') ? AppTargets.STAGING : AppTargets.PRODUCTION;
}

/** What kind of build is running. */
export const AppTarget = targetOf(getBundleId());
export const isDev = AppTarget !== AppTargets.PRODUCTION;

export const ApiServerUrls: Record<AppTargetName, string> = {
  production: `${ApiOrigins.production}/api`,
  staging: `${ApiOrigins.development}/api`,
  dev: `${ApiOrigins.development}/api`,
};
/** @public */
export const ApiServerUrl = ApiServerUrls[AppTarget];

/** Keys for the service that delivers updates of the JavaScript bundle. */
export const CodePushKeys = { PRODUCTION: UpdateKeys.production[OS], STAGING: UpdateKeys.staging[OS] };
/** @public */
export const CodePushKey = isDev ? CodePushKeys.STAGING : CodePushKeys.PRODUCTION;
