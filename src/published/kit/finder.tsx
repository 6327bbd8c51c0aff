import { type ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/components/look/theme';

import { Tabs } from './bars';
import { Box, Pic, Tap, Words } from './basics';
import { FullButton } from './buttons';
import { Photo, TeacherName } from './cards';
import { Flag, Subjects } from './labels';
import { Page } from './Page';

/** Two ways to enter an address: by the phone's position or by a search. */
export const AddressSearch = () => (
  <Box look="bgWhite" style={{ padding: 20 }}>
    <Words look="tit" style={{ marginBottom: 8 }}>
      주소찾기
    </Words>
    <Words look={['body', 'textGray8']}>옐루옐루 서비스를 이용하실 주소를 입력해주세요</Words>
    <Tap row style={{ gap: 8, marginVertical: 20 }}>
      <Pic name="ic_location" />
      <Words look="textBlack26">현재 위치로 주소 등록</Words>
    </Tap>
    <FullButton kind="main" label="주소검색" />
  </Box>
);

/** The class finder's own header, with the address and the search button. */
export const FinderHead = ({ close }: { close?: boolean }) => (
  <Box row look={['header', 'bgWhite']}>
    {close && (
      <Tap look="headerIconBt" label="닫기">
        <Pic name="GNB_TIT_X" />
      </Tap>
    )}
    <Tap
      row
      look="bgGrayF"
      style={{
        flex: 1,
        justifyContent: 'space-between',
        gap: 8,
        height: 40,
        marginLeft: close ? 0 : 41,
        paddingHorizontal: 14,
        borderRadius: 20,
      }}
    >
      <Words look="h2" lines={1} style={{ flexShrink: 1 }}>
        서울 옐루구 놀이로 12
      </Words>
      <Pic name="ic_arrow_b_5_disable" />
    </Tap>
    <Tap look="headerIconBt" label="검색">
      <Pic name="ic_gnb_srh" />
    </Tap>
  </Box>
);

type FinderPageProps = { tab: 0 | 1; top?: ReactNode; bottom: ReactNode; children: ReactNode };

/** The class finder's list. It replaces the gallery's header by its own. */
export function FinderPage({ tab, top, bottom, children }: FinderPageProps) {
  const insets = useSafeAreaInsets();
  return (
    <Page
      top={
        <Box look="bgWhite" style={{ paddingTop: insets.top }}>
          <FinderHead close />
          <Tabs
            active={tab}
            labels={['수업장소 12', '선생님 2']}
            icons={tab ? ['ic_class', 'ic_teacher_active'] : ['ic_class_active', 'ic_teacher']}
          />
          {top}
        </Box>
      }
      bottom={bottom}
    >
      {children}
    </Page>
  );
}

type PlaceProps = { name: string; address: string; badge?: string; lined?: boolean };

export const Place = ({ name, address, badge, lined }: PlaceProps) => (
  <Box style={{ gap: 8, padding: 20, borderBottomWidth: lined ? 1 : 0, borderColor: colors.grayD }}>
    <Box spread>
      <Words look="h2n">{name}</Words>
      <Words look="textGray8">500m</Words>
    </Box>
    <Box row style={{ alignItems: 'flex-end', gap: 16 }}>
      <Box style={{ flex: 1, gap: 6 }}>
        <Words look={['small', 'textGray8']}>{address}</Words>
        {badge && <Flag>{badge}</Flag>}
      </Box>
      <Box look={['bgMain', 'center']} style={{ width: 36, height: 36, borderRadius: 18 }}>
        <Pic name="ic_marker_white" />
      </Box>
    </Box>
  </Box>
);

type FoundTeacherProps = { nick: string; name: string; subjects?: readonly string[]; comment?: string };

/** A teacher in the search results. One with subjects also has a video and the badge for home classes. */
export const FoundTeacher = ({ nick, name, subjects, comment }: FoundTeacherProps) => (
  <Box style={{ gap: 14, padding: 20, borderBottomWidth: 1, borderColor: colors.grayD }}>
    <Box row style={{ gap: 16 }}>
      <Photo play={!!subjects} pressable />
      <Box style={{ flex: 1, gap: 8 }}>
        <Box spread style={{ flexWrap: 'wrap', gap: 6 }}>
          <Tap>
            <TeacherName nick={nick} name={name} />
          </Tap>
          {subjects && <Flag>옐루홈 예약가능</Flag>}
        </Box>
        {subjects && <Subjects names={subjects} />}
      </Box>
    </Box>
    {comment && (
      <Box look="bgGrayF" style={{ padding: 14, borderRadius: 6 }}>
        <Words look="small" style={{ textAlign: 'center' }}>
          {comment}
        </Words>
      </Box>
    )}
  </Box>
);

/** One of several buttons to choose from. */
export const Option = ({ label, on }: { label: string; on?: boolean }) => (
  <Tap
    look="center"
    style={{ flex: 1, height: 45, borderWidth: 1, borderRadius: 6, borderColor: on ? colors.main : colors.grayD }}
  >
    <Words look={['h2n', on ? 'textMain' : 'textGray8']}>{label}</Words>
  </Tap>
);

export const ResetButton = () => (
  <Tap
    row
    look="asEnd"
    style={{
      gap: 6,
      marginBottom: 10,
      paddingVertical: 8,
      paddingHorizontal: 12,
      borderWidth: 1,
      borderColor: colors.black,
    }}
  >
    <Pic name="ic_black_reset" size={[12, 12]} />
    <Words>검색 초기화</Words>
  </Tap>
);
