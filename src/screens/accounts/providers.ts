import { SnsType } from '@/base/constants';
import { Images } from '@/components/look/images';
import { colors } from '@/components/look/theme';
import { OS } from '@/platform/system';

type Provider = Exclude<(typeof SnsType)[keyof typeof SnsType], typeof SnsType.Ylyl>;
type ProviderLook = { colour: string; ink: string; icon: 'ic_kakao' | 'ic_naver_n' | 'ic_Apple'; label: string };

/** The providers' colours and icons, and their names for screen readers. */
export const providerLooks: Record<Provider, ProviderLook> = {
  KAKAO: { colour: '#ffeb04', ink: '#111', icon: 'ic_kakao', label: '카카오' },
  NAVER: { colour: '#40c429', ink: colors.white, icon: 'ic_naver_n', label: '네이버' },
  APPLE: { colour: '#000', ink: colors.white, icon: 'ic_Apple', label: 'Apple' },
};

/** The look of an account's provider; undefined for accounts with an id and a password. */
export const providerLookOf = (snsMberTy: string) =>
  (providerLooks as Partial<Record<string, ProviderLook>>)[snsMberTy];

/** The providers that this phone offers. */
export const offeredProviders: Provider[] = OS === 'ios' ? ['KAKAO', 'NAVER', 'APPLE'] : ['KAKAO', 'NAVER'];

export const pictureOf = ({ icon }: ProviderLook) => ({ source: Images[icon], style: Images.size[icon] });
