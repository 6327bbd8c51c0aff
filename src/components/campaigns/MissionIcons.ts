import type { MissionRecord } from '@/api/mypage';
import { CommonCodeGroups } from '@/base/constants';
import { YesNo } from '@/base/utils';
import type { Images } from '@/components/look/images';
import type { RouteName } from '@/navigation/routes';

type PictureName = keyof typeof Images.size;

export type MissionEntry = {
  /** The mission's code; "EMPTY" keeps a place for a badge still to come. */
  localId: string;
  /** Plays once the mission is completed. */
  lottie?: string;
  sourceActive?: PictureName;
  /** Its lock. */
  sourceInActive?: PictureName;
  /** What its button opens; null where there is nothing to open yet. */
  route?: RouteName | null;
  /** A parameter of the route that the first code of a group names. */
  dynamicLink?: { requiredParamKey: string; code: string };
  /** Its button shares the member's referral code. */
  share?: boolean;
  buttonName?: string;
  /** When its button shows, where that differs from the others. */
  directButtonSpecificCondtion?: (btnAt: unknown, userComptAt: unknown) => boolean;
};

/** A mission with what the application adds to it, or an empty place. */
export type MissionCell = Partial<MissionRecord> & Partial<MissionEntry>;

/** Its badge, or its lock until it is completed. */
export const missionPicture = ({ userComptAt, sourceActive, sourceInActive }: MissionCell) =>
  YesNo(userComptAt) ? sourceActive : sourceInActive;

/** Heads the queries of missions; the order asked for follows it. */
export const MissionQueryKey = 'MissionQueryKey';

export const EMPTY = 'EMPTY';

const mission = (
  code: string,
  sourceActive: PictureName,
  way: Omit<MissionEntry, 'localId' | 'lottie' | 'sourceActive'>,
): MissionEntry => ({
  localId: `MISN${code}`,
  lottie: `MISN${code}`,
  sourceActive,
  sourceInActive: 'ic_lock_gray',
  ...way,
});

/** Every mission that the application has pictures for, then the places that the grid always ends with. */
export const MissionIcons: readonly MissionEntry[] = [
  mission('01', 'mission_01_on', { route: 'Location' }),
  mission('02', 'mission_02_on', { route: 'TubeYelu' }),
  mission('03', 'mission_03_on', {
    route: 'ShopCart',
    directButtonSpecificCondtion: (btnAt, userComptAt) => YesNo(btnAt) && YesNo(userComptAt),
  }),
  mission('04', 'mission_04_on', { route: 'SettingApp' }),
  mission('05', 'mission_09_on', {
    route: 'LocationDetail',
    dynamicLink: { requiredParamKey: 'bcncNo', code: CommonCodeGroups.APP_MV_ADVEN },
  }),
  mission('06', 'mission_05_on', { route: 'ChildrenManagement' }),
  mission('07', 'mission_08_on', { route: null }),
  mission('08', 'mission_06_on', { route: 'Event' }),
  mission('09', 'mission_12_on', { route: 'Community' }),
  mission('10', 'mission_14_on', {
    share: true,
    buttonName: '공유하기',
    directButtonSpecificCondtion: () => true,
  }),
  mission('11', 'mission_11_on', { route: 'Community' }),
  mission('12', 'mission_07_on', { route: 'Community' }),
  mission('13', 'mission_10_on', { route: 'Location', sourceInActive: 'ic_lock_color' }),
  mission('14', 'mission_18_on', { route: 'ClassRegister', sourceInActive: 'ic_lock_color' }),
  mission('15', 'mission_13_on', { route: 'Shop' }),
  mission('16', 'mission_16_on', { route: 'Shop' }),
  mission('17', 'mission_17_on', { route: 'Community', sourceInActive: 'ic_lock_color' }),
  mission('18', 'mission_15_on', { route: 'Community', sourceInActive: 'ic_lock_color' }),
  { localId: EMPTY },
  { localId: EMPTY },
  { localId: EMPTY },
];

/** Lays the application's own entries over the server's missions. */
export const withIcons = (missions: readonly MissionRecord[] | null | undefined): MissionCell[] =>
  (missions ?? []).map((record) => ({ ...record, ...MissionIcons.find(({ localId }) => localId === record.misnId) }));
