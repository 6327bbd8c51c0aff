// The one reader of the build's settings. Each name stands here in full: the bundler puts in its value.

/** In a browser everything comes from the page's own origin, unless a setting says otherwise. */
const page = typeof document === 'undefined' ? undefined : globalThis.location.origin;

/** Origins of the backend's REST service, by kind of build. */
const productionApi = process.env.EXPO_PUBLIC_API_ORIGIN ?? page ?? 'http://localhost:4000';
export const ApiOrigins = {
  production: productionApi,
  development: process.env.EXPO_PUBLIC_DEV_API_ORIGIN ?? productionApi,
};

/** Deployment keys of the service that delivers updates of the bundle. Secrets, so they have no default. */
export const UpdateKeys = {
  production: {
    ios: process.env.EXPO_PUBLIC_UPDATE_KEY_IOS ?? '',
    android: process.env.EXPO_PUBLIC_UPDATE_KEY_ANDROID ?? '',
  },
  staging: {
    ios: process.env.EXPO_PUBLIC_STAGING_UPDATE_KEY_IOS ?? '',
    android: process.env.EXPO_PUBLIC_STAGING_UPDATE_KEY_ANDROID ?? '',
  },
};

/** The product's web origin: its links are links into the application. */
export const DeepLinkUrl = process.env.EXPO_PUBLIC_WEB_ORIGIN ?? page ?? productionApi;
/** Where the short links of the dynamic-link service begin. */
export const DynamicLinkUrl = process.env.EXPO_PUBLIC_DYNAMIC_LINK_URL ?? `${DeepLinkUrl}/dl`;
export const bundleId = process.env.EXPO_PUBLIC_BUNDLE_ID ?? 'com.example.yelu';

/** The attribution service. Its key is a secret, so it has no default. */
export const AttributionConfig = {
  appsflyer_dev_key: process.env.EXPO_PUBLIC_APPSFLYER_DEV_KEY ?? '',
  store_app_id: process.env.EXPO_PUBLIC_STORE_APP_ID ?? '',
  one_link_id: process.env.EXPO_PUBLIC_ONE_LINK_ID ?? '',
};

export const TutorialVideoUrl = process.env.EXPO_PUBLIC_TUTORIAL_VIDEO_URL ?? `${productionApi}/files/tutorial.mp4`;

/** The courier's parcel-tracking site. */
export const DeliveryTrackingOrigin = process.env.EXPO_PUBLIC_DELIVERY_TRACKING_ORIGIN ?? productionApi;

/** The picture in the preview of a link that a member sends to somebody. */
export const InvitePictureUrl = process.env.EXPO_PUBLIC_INVITE_PICTURE_URL ?? `${productionApi}/files/logo.png`;

/** Finds addresses by text and by position. The key is a secret, so it has no default. */
export const LocalSearchConfig = {
  origin: process.env.EXPO_PUBLIC_LOCAL_SEARCH_ORIGIN ?? productionApi,
  key: process.env.EXPO_PUBLIC_LOCAL_SEARCH_KEY ?? '',
};

/** The postcode search: where its page pretends to stand, and the script of the service. */
export const PostcodeConfig = {
  site: process.env.EXPO_PUBLIC_POSTCODE_SITE ?? productionApi,
  script: process.env.EXPO_PUBLIC_POSTCODE_SCRIPT ?? `${productionApi}/page/postcode.js`,
};

/** The map of places: the business site that its page belongs to, the map service, and the two pins. */
export const MapConfig = {
  site: process.env.EXPO_PUBLIC_BUSINESS_SITE ?? productionApi,
  script: process.env.EXPO_PUBLIC_MAP_SCRIPT ?? `${productionApi}/page/map.js`,
  key: process.env.EXPO_PUBLIC_MAP_KEY ?? '',
  pin: process.env.EXPO_PUBLIC_MAP_PIN ?? `${productionApi}/page/pin.svg`,
  selectedPin: process.env.EXPO_PUBLIC_MAP_SELECTED_PIN ?? `${productionApi}/page/pin-selected.svg`,
};

/** The providers that members sign in with. The consumer secret has no default. */
export const ProviderKeys = {
  kakaoAppKey: process.env.EXPO_PUBLIC_KAKAO_APP_KEY ?? '',
  naverConsumerKey: process.env.EXPO_PUBLIC_NAVER_CONSUMER_KEY ?? '',
  naverConsumerSecret: process.env.EXPO_PUBLIC_NAVER_CONSUMER_SECRET ?? '',
};
/** Stands in for the providers' sign-in pages in a browser. */
export const ProviderPages = `${productionApi}/page/provider`;
/** Where a provider helps with a forgotten password. */
export const PasswordHelpUrls: Partial<Record<string, string>> = {
  APPLE: process.env.EXPO_PUBLIC_APPLE_PASSWORD_URL ?? `${ProviderPages}/apple/password`,
  NAVER: process.env.EXPO_PUBLIC_NAVER_PASSWORD_URL ?? `${ProviderPages}/naver/password`,
  KAKAO: process.env.EXPO_PUBLIC_KAKAO_PASSWORD_URL ?? `${ProviderPages}/kakao/password`,
};

/** Who runs the service, as the foot of the home tab names it. */
export const Company = {
  name: process.env.EXPO_PUBLIC_COMPANY_NAME ?? '옐루옐루',
  latinName: process.env.EXPO_PUBLIC_COMPANY_LATIN_NAME ?? 'Yelu Yelu',
  photoProfileUrl: process.env.EXPO_PUBLIC_PHOTO_PROFILE_URL ?? 'https://example.com/yelu/photos',
  videoChannelUrl: process.env.EXPO_PUBLIC_VIDEO_CHANNEL_URL ?? 'https://example.com/yelu/videos',
};
