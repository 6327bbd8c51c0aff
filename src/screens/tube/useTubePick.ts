import { deleteTubePickList, setTubePickList, type TubeRecord } from '@/api/tube';
import { afterPicks } from '@/components/hearts/afterPicks';
import { sendPick } from '@/components/hearts/usePick';
import { useLoadForMember } from '@/components/members/forMembers';
import Toast from '@/components/overlays/Toast';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import { addTubePick, deleteTubePick, refreshTubePick } from '@/store/tubeYelu';

const WINDOW = 1000;

async function tellServer({ tubeNo }: TubeRecord, picked: boolean) {
  const changed = await (picked ? setTubePickList : deleteTubePickList)({ tubeNo: [tubeNo] });
  if (!changed) throw new Error('재생 목록이 바뀌지 않았습니다.');
  if (picked) Toast.show({ message: '선택하신 영상이 내 플레이리스트에 추가되었습니다.' });
}

/**
 * Whether a video is in the member's playlist, and how to put it there or take it out. All hearts follow the store, so
 * they change at once and together. `reload` gets the playlist when the component is made and whoever is signed in
 * changes.
 */
export function useTubePick(video?: TubeRecord, reload = false) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const isLogin = useAppSelector((state) => state.user.isLogin);
  const picks = useAppSelector((state) => state.tubeYelu.tubePickList);
  const isIn = (list: readonly TubeRecord[]) =>
    isLogin && video !== undefined && list.some(({ tubeNo }) => tubeNo === video.tubeNo);

  const refresh = async () => {
    if (store.getState().user.isLogin) await dispatch(refreshTubePick());
  };
  useLoadForMember(() => afterPicks(refresh), reload);

  const setPick = (change?: boolean | ((picked: boolean) => boolean)) => {
    if (!isLogin || !video || change === undefined) return;
    const picked = typeof change === 'function' ? change(isIn(store.getState().tubeYelu.tubePickList)) : change;
    dispatch(picked ? addTubePick(video) : deleteTubePick(video));
    void sendPick(`V${video.tubeNo}`, {
      picked,
      window: WINDOW,
      send: (sent) => tellServer(video, sent),
      onRefused: refresh,
    });
  };
  return [isIn(picks), setPick, picks, refresh] as const;
}
