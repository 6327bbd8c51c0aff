import { setUserMission } from '@/api/mypage';
import type { Id } from '@/api/types';
import { MissionType } from '@/base/constants';
import { InvitePictureUrl } from '@/base/settings';
import { useIsMember } from '@/components/members/forMembers';
import Toast from '@/components/overlays/Toast';
import type { RouteName } from '@/navigation/routes';
import { makeInviteLink } from '@/platform/attribution';
import { share } from '@/platform/share';
import { OS } from '@/platform/system';

export type Invitation = {
  /** The screen that the link opens, and what it opens there. */
  route: RouteName;
  value?: Id;
  title: string;
  /** Shared with the link on iOS; the title unless given. */
  message?: string;
  /** How the link presents itself; the application's own words unless given. */
  preview?: { title: string; description: string };
  /** False where a completed share isn't the share mission. */
  isMission?: boolean;
  /** Told once there is a link, or none can be made. */
  onLink?: () => void;
};

const PREVIEW = { title: '옐루옐루', description: '영유아 놀이교육시장의 독보적 1위 브랜드 옐루옐루' };

async function invite(
  { route, value, title, message = title, preview = PREVIEW, isMission = true, onLink }: Invitation,
  isLogin: boolean,
) {
  try {
    const url = await makeInviteLink({
      channel: 'invite',
      userParams: {
        deep_link_value: route,
        ...(value !== undefined && { deep_link_sub1: String(value) }),
        af_og_title: preview.title,
        af_og_description: preview.description,
        af_og_image: InvitePictureUrl,
      },
    }).finally(onLink);
    const outcome = await share({ title, message: OS === 'ios' ? message : url, url });
    if (outcome === 'copied') Toast.show('링크가 복사되었습니다.');
    if (outcome === 'shared' && isLogin && isMission) await setUserMission(MissionType.MISN08);
  } catch {
    // Sharing is a side road.
  }
}

/** Makes a link into the application and hands it to the system's share sheet; a failure shows nothing. */
export function useInvite() {
  const isLogin = useIsMember();
  return (invitation: Invitation) => invite(invitation, isLogin);
}
