import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { setUserMission } from '@/api/mypage';
import { getTubePick, type TubeRecord } from '@/api/tube';
import type { Id } from '@/api/types';
import { MissionType } from '@/base/constants';
import { HeaderBackButton } from '@/components/header/HeaderBackButton';
import { QueryView } from '@/components/loading/QueryView';
import { colors } from '@/components/look/theme';
import { useSignInNumber } from '@/components/members/forMembers';
import { useGoBack, useParams } from '@/navigation/navigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getTubeLimit } from '@/store/tubeYelu';

import type { PlaylistItem } from './playerStore';
import { useCheckHasPremium } from './TubePrimeumPopup';
import { useLandscape } from './useLandscape';
import { VideoProvider } from './VideoProvider';
import { VideoScreen } from './VideoScreen';

/** Plays the given videos, or the one that a link names. */
export default function TubePlayer() {
  const { list, tubeNo } = useParams<'TubePlayer'>();
  const dispatch = useAppDispatch();
  const signInNumber = useSignInNumber();
  useLandscape();
  useEffect(() => {
    if (!signInNumber) return;
    setUserMission(MissionType.MISN02).catch(() => undefined);
    void dispatch(getTubeLimit());
  }, [signInNumber, dispatch]);

  // The `key` restarts the player if the open screen gets other videos.
  return list?.length ? (
    <Playlist key={list.map((video) => video.tubeNo).join()} videos={list} />
  ) : (
    <LinkedVideo key={tubeNo} tubeNo={tubeNo ?? ''} />
  );
}

const itemOf = (info: TubeRecord, place: number): PlaylistItem => ({
  id: `video_${info.tubeNo}_${place}`,
  uri: info.fileUrl,
  title: info.sj,
  description: info.dc,
  thumbnail: info.thumbUrl,
  info,
});

const Playlist = ({ videos }: { videos: readonly TubeRecord[] }) => (
  <VideoProvider initialValue={{ videoList: videos.map(itemOf), fullScreen: true }}>
    <VideoScreen />
  </VideoProvider>
);

/** Loads the video and plays it, unless it is for members of a higher grade. */
function LinkedVideo({ tubeNo }: { tubeNo: Id }) {
  const insets = useSafeAreaInsets();
  const query = useQuery({
    queryKey: ['TubeDetail', String(tubeNo)],
    queryFn: () => getTubePick(tubeNo),
  });
  const [allowed, setAllowed] = useState(false);
  if (query.data && allowed) return <Playlist videos={[query.data]} />;
  return (
    <View style={[styles.page, { paddingTop: insets.top, paddingLeft: insets.left }]}>
      <View style={styles.back}>
        <HeaderBackButton />
      </View>
      <QueryView query={query} failure="영상을 불러올 수 없습니다.">
        {(video) => <GradeCheck video={video} onAllowed={() => setAllowed(true)} />}
      </QueryView>
    </View>
  );
}

function GradeCheck({ video, onAllowed }: { video: TubeRecord; onAllowed: () => void }) {
  const goBack = useGoBack();
  const isRestoring = useAppSelector((state) => state.user.isRestoring);
  const checkHasPremium = useCheckHasPremium(undefined, false);
  const check = useEffectEvent(async () => {
    if (await checkHasPremium([video])) goBack();
    else onAllowed();
  });
  useEffect(() => {
    // While the sign-in is still being restored after the start, the member isn't known yet.
    if (!isRestoring) void check();
  }, [isRestoring]);
  return <ActivityIndicator aria-label="불러오는 중" size="large" color={colors.main} style={styles.busy} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  back: { alignItems: 'flex-start', padding: 11 },
  busy: { flex: 1 },
});
