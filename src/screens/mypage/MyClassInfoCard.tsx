import type { UseQueryResult } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MyClassRecord } from '@/api/types';
import { ClassInfoCard } from '@/components/classes/ClassInfoCard';
import { enrolmentKey } from '@/components/classes/classRules';
import { QueryView } from '@/components/loading/QueryView';
import AppTheme, { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Carousel } from '@/components/swiper/Carousel';
import DroperPaginationItem from '@/components/swiper/DroperPaginationItem';
import { Text } from '@/components/text/Text';
import { useNavigation } from '@/navigation/navigation';
import { useSharedValue } from '@/platform/animation';
import { useWindow } from '@/platform/useWindow';

import { SectionTitle } from './SectionTitle';

/** The current classes, or a button to register the first one. */
export function MyClassInfoCard({ query }: { query: UseQueryResult<MyClassRecord[]> }) {
  const navigation = useNavigation();
  return (
    <View>
      <SectionTitle title="수업정보" count={query.data?.length} onPress={() => navigation.navigate('MyClassInfo')} />
      <View style={!query.isFetched && styles.placeholder}>
        <QueryView query={query} isPart failure="수업 정보를 불러오지 못했습니다.">
          {(myClassInfoList) =>
            myClassInfoList.length > 0 ? (
              <MyYeluClassInfo data={myClassInfoList} />
            ) : (
              <Touchable style={styles.none} onPress={() => navigation.navigate('ClassRegister')}>
                <View style={styles.register}>
                  <Text style={AppTheme.h2}>수업등록</Text>
                  <View style={styles.plus}>
                    <View style={styles.stroke} />
                    <View style={[styles.stroke, styles.upright]} />
                  </View>
                </View>
                <Text style={styles.note}>현재 진행중이거나 진행 예정인 수업 정보가 없습니다.</Text>
              </Touchable>
            )
          }
        </QueryView>
      </View>
    </View>
  );
}

/** The space below the cards for the dots and the shadow. */
const SPACE_BELOW = 15;
/** The height of most cards. It is reserved until the cards have loaded and are measured. */
const USUAL_HEIGHT = 485;

function MyYeluClassInfo({ data }: { data: readonly MyClassRecord[] }) {
  const { width } = useWindow();
  const [height, setHeight] = useState(0);
  const position = useSharedValue(0);
  const several = data.length > 1;
  return (
    <View style={styles.carousel}>
      <Carousel
        data={data}
        keyExtractor={enrolmentKey}
        width={width}
        height={(height || USUAL_HEIGHT) + SPACE_BELOW}
        progress={position}
        scrollEnabled={several}
        loop={several}
        renderItem={({ item }) => (
          <View
            style={styles.page}
            onLayout={({ nativeEvent: { layout } }) => setHeight((tallest) => Math.max(tallest, layout.height))}
          >
            <ClassInfoCard info={item} />
          </View>
        )}
      />
      <View style={styles.dots}>
        {data.map((info, index) => (
          <DroperPaginationItem key={enrolmentKey(info)} animValue={position} index={index} length={data.length} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  placeholder: { minHeight: USUAL_HEIGHT + SPACE_BELOW },
  none: {
    paddingVertical: 28,
    paddingHorizontal: 16,
    alignItems: 'center',
    borderWidth: 1,
    borderColor: colors.grayD,
    borderRadius: 12,
  },
  register: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  plus: { width: 12, height: 12, justifyContent: 'center' },
  stroke: { height: 2, borderRadius: 1, backgroundColor: colors.black },
  upright: { position: 'absolute', left: 0, right: 0, transform: [{ rotate: '90deg' }] },
  note: { marginTop: 8, ...textSize.small, textAlign: 'center', color: colors.gray8 },
  carousel: { marginHorizontal: -20 },
  page: { paddingTop: 4, paddingBottom: 12 },
  dots: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
