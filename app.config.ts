import 'tsx/cjs';

import type { ConfigContext, ExpoConfig } from 'expo/config';

import { withNativeProjects } from './scripts/nativeProjects';
import {
  ApiOrigins,
  buildNumber,
  bundleId,
  DeepLinkScheme,
  DeepLinkUrl,
  DeliveryTrackingOrigin,
  ProviderKeys,
} from './src/base/settings';

/** What the native projects share with the application's settings; everything else stands in app.json. */
export default function configure({ config }: ConfigContext): ExpoConfig {
  const { protocol, host } = new URL(DeepLinkUrl);
  // Systems hand over links of https sites alone. The stand-in's open by the application's own scheme.
  const site = protocol === 'https:' && host;
  // Couriers' sites may know no https. The stand-in's page is no reason for a release to speak http.
  const courier = new URL(DeliveryTrackingOrigin);
  const plainHost =
    courier.protocol === 'http:' && DeliveryTrackingOrigin !== ApiOrigins.production ? courier.hostname : undefined;
  const kakao = {
    nativeAppKey: ProviderKeys.kakaoAppKey || '0123456789abcdef',
    android: { authCodeHandlerActivity: true },
    ios: { handleKakaoOpenUrl: true },
  };
  const own: ExpoConfig = {
    ...config,
    name: 'Yelu',
    slug: 'yelu',
    scheme: DeepLinkScheme,
    ios: {
      ...config.ios,
      bundleIdentifier: bundleId,
      buildNumber,
      ...(site && { associatedDomains: [`applinks:${site}`] }),
    },
    android: {
      ...config.android,
      package: bundleId,
      versionCode: Number(buildNumber),
      ...(site && {
        intentFilters: [
          {
            action: 'VIEW',
            autoVerify: true,
            data: [{ scheme: 'https', host: site }],
            category: ['BROWSABLE', 'DEFAULT'],
          },
        ],
      }),
    },
    plugins: [...(config.plugins ?? []), ['@react-native-kakao/core', kakao]],
  };
  return withNativeProjects(own, { plainHost });
}
