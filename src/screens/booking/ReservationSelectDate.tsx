import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getHomeResveDt, type HomeDateAnswer } from '@/api/booking';
import { InstructorCard, InstructorCardType } from '@/components/classes/InstructorCard';
import Button from '@/components/controls/Button';
import { MiddlePopupDropDownSelect } from '@/components/forms/DropDownSelect';
import { FormPage } from '@/components/forms/FormPage';
import EmptyContent from '@/components/loading/EmptyContent';
import { QueryView } from '@/components/loading/QueryView';
import { colors, textSize } from '@/components/look/theme';
import type { PageHandle } from '@/components/scrolling/useScrollToPart';
import { Text } from '@/components/text/Text';
import { useNavigation, useParams } from '@/navigation/navigation';
import type { HomeReservationParams } from '@/navigation/routes';

import { hourText, isSecondChoice, lessonDates, NO_DATES } from './homeClass';
import { ReservationSelectDateForm } from './ReservationSelectDateForm';
import { ReservationSelectTimeForm } from './ReservationSelectTimeForm';
import { StepTitle } from './StepTitle';

const PATTERN = 'yyyyMMdd';

/** Chooses how often, from which day on and at which hour the teacher comes. */
export default function ReservationSelectDate() {
  const params = useParams<'ReservationSelectDate'>();
  const homeAreaCode = params.addressInfo?.areaCode ?? '';
  const instrctrNo = params.instrctrInfo?.instrctrNo;
  const dates = useQuery({
    queryKey: ['YeluHomeDateList', homeAreaCode, instrctrNo], // another place has other dates
    queryFn: async () => (await getHomeResveDt({ homeAreaCode, instrctrNo })) ?? null,
    refetchOnMount: 'always',
  });
  return (
    <QueryView query={dates} failure="예약 가능한 날짜를 불러오지 못했습니다.">
      {(answer) => <DateChoice params={params} answer={answer} />}
    </QueryView>
  );
}

function DateChoice({ params, answer }: { params: HomeReservationParams; answer: HomeDateAnswer }) {
  const navigation = useNavigation();
  const { ylHomeCnts: counts = [], ylHomeDtList = [] } = answer;
  const [resveCnt, setCount] = useState(1);
  const [day, setDay] = useState<string>();
  const [hour, setHour] = useState<string>();
  const page = useRef<PageHandle>(null);
  const hours = useRef<View>(null);

  // A reload may no longer offer the chosen day or hour; then it isn't chosen any more.
  const entry = ylHomeDtList.find(({ ylHomeCnt }) => ylHomeCnt === resveCnt);
  const possible = entry?.ylHomeResvePosblDtList?.find(({ ylHomeResveDt }) => ylHomeResveDt === day);
  const date = possible?.ylHomeResveDt.dateFromFormat(PATTERN);
  const times = possible?.ylHomeResveTime ?? [];
  const resveTime = times.map(hourText).find((time) => time === hour);

  const changeCount = (count: number) => {
    setCount(count);
    setDay(undefined);
    setHour(undefined);
  };
  const chooseDay = (chosen: Date) => {
    const text = chosen.format(PATTERN);
    if (text !== day) setHour(undefined);
    setDay(text);
  };
  const showHours = useEffectEvent(() => page.current?.scrollTo(hours.current, 0));
  useEffect(() => {
    if (day) showHours();
  }, [day]);
  const goOn = () => {
    if (!possible || !resveTime) return;
    const next: HomeReservationParams = {
      ...params,
      step: (params.step ?? 0) + 1,
      dateInfo: { resveCnt, resveBeginDe: possible.ylHomeResveDt, resveTime },
    };
    navigation.navigate(isSecondChoice(params) ? 'ReservationSelectChildren' : 'ReservationSelectTeacher', next);
  };

  return (
    <FormPage ref={page} footer={<Button isBottom label="선택하기" disabled={!resveTime} onPress={goOn} />}>
      <StepTitle title="예약날짜 선택" step={params.step} />
      {params.instrctrInfo && (
        <View style={styles.teacher}>
          <InstructorCard info={params.instrctrInfo} type={InstructorCardType.reservation} disabled />
        </View>
      )}
      {counts.length > 0 ? (
        <>
          <Text style={styles.label}>수업횟수를 선택해주세요</Text>
          <MiddlePopupDropDownSelect
            items={counts}
            selectedIndex={counts.indexOf(resveCnt)}
            placeHolder="수업횟수를 선택해주세요"
            onSelect={({ value }) => changeCount(value)}
          />
        </>
      ) : (
        <EmptyContent message={NO_DATES} style={styles.none} />
      )}
      {entry && (
        <ReservationSelectDateForm
          key={resveCnt}
          entry={entry}
          selectedDate={date}
          displayOnlySelectedDateList={date ? lessonDates(date, resveCnt) : []}
          onSelect={chooseDay}
        />
      )}
      {possible && (
        <View ref={hours} collapsable={false}>
          {resveCnt > 1 && (
            <Text style={styles.hint}>
              {'옐루홈은 일주일에 한 번 방문하는 수업입니다.\n회차별 연속 같은 요일, 같은 시간에 방문합니다.'}
            </Text>
          )}
          <ReservationSelectTimeForm times={times} selectedTime={resveTime} onSelect={setHour} />
        </View>
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  teacher: { marginBottom: 20, borderWidth: 1, borderColor: colors.grayD },
  label: { ...textSize.large, marginBottom: 10 },
  hint: { ...textSize.small, marginTop: 12, color: colors.gray8 },
  none: { marginTop: 40 },
});
