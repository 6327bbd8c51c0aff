import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { CollapsibleSection } from '@/components/controls/CollapsibleSection';
import { Images } from '@/components/look/images';
import AppTheme, { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Page } from '@/components/scrolling/Page';
import { Text } from '@/components/text/Text';
import { useNavigation } from '@/navigation/navigation';
import { useWindow } from '@/platform/useWindow';

import { ServiceCards } from './ServiceCards';

type ImageName = keyof typeof Images.size;

/** Introduces the programme to parents and partners. */
export default function Introduction() {
  const navigation = useNavigation();
  return (
    <Page style={styles.page}>
      <Image source={Images.sample11} style={styles.banner} />
      <Section title="옐루옐루 소개">
        <Programme />
      </Section>
      <Section title="옐루옐루 주요 서비스">
        <Text style={styles.text}>{'아이부터 어르신까지 함께 즐기는\n옐루옐루의 주요 서비스를 소개합니다.'}</Text>
        <ServiceCards />
      </Section>
      <Section title="교육 채널 및 출강 현황 " remark="(2024년 12월 기준)">
        <Channels />
      </Section>
      <Section title="옐루와 프렌즈 캐릭터 소개">
        <Friends />
      </Section>
      <View style={styles.closing}>
        <Text style={styles.invitation}>
          {'영유아 대상 출강 수업과 홍보·마케팅 제휴에\n관심이 있으시다면 언제든지 문의해 주세요.'}
        </Text>
        <Touchable role="link" hitSlop={12} onPress={() => navigation.navigate('PartnerShip')}>
          <Text style={styles.link}>사업제휴 및 문의하러 가기</Text>
        </Touchable>
      </View>
    </Page>
  );
}

type SectionProps = { title: string; remark?: string; children: ReactNode };

const Section = ({ title, remark, children }: SectionProps) => (
  <CollapsibleSection
    title={
      <>
        {title}
        {remark && <Text style={styles.remark}>{remark}</Text>}
      </>
    }
    titleStyle={AppTheme.h2n}
    headerStyle={styles.header}
    contentStyle={styles.content}
  >
    {children}
  </CollapsibleSection>
);

const facts = [
  '전문 강사수 - 316명(전문 자격증 발급)',
  '140여개의 수업주제망과 연 2,000여개의 교구 자체 개발',
  '문화센터 영유아 수업 최초로 남자 선생님 출강',
];
const photos: readonly (readonly { image: ImageName; caption: string }[])[] = [
  [
    { image: 'sample07', caption: '열정적인 선생님' },
    { image: 'sample08', caption: '가정 및 영유아 교육기관에서 연계 가능한 학습' },
  ],
  [
    { image: 'sample09', caption: '독창적인 스토리와 프로그램' },
    { image: 'sample10', caption: '최고급 핸드메이드 교구' },
    { image: 'sample12', caption: '멀티미디어 콘텐츠' },
  ],
];

const Programme = () => (
  <>
    <Text style={styles.headline}>건강한 놀이 문화를 선도하는 통합 놀이 교육 ‘옐루옐루’</Text>
    <Text style={styles.text}>
      옐루옐루는 아이들이 신이 날 때 터뜨리는 환호에서 온 이름이에요. 영유아가{' '}
      <Text style={AppTheme.textMain}>‘놀면서 배우는 즐거움’</Text>을 온몸으로 느끼도록 체육과 음악, 이야기를 하나로
      엮은 놀이 수업을 만듭니다.
    </Text>
    <Text style={styles.text}>
      {
        '지금까지 수많은 아이들이 옐루옐루와 함께 뛰놀았고, 전국 2,000여 곳의 교육기관이 프로그램을 만나고 있습니다.\n\n모든 선생님은 단계별 교육 과정을 마친 뒤 아이들을 만납니다.'
      }
    </Text>
    <View style={styles.facts}>
      {facts.map((fact) => (
        <View key={fact} style={styles.fact}>
          <View style={styles.dot} />
          <Text style={[styles.text, AppTheme.flex1]}>{fact}</Text>
        </View>
      ))}
    </View>
    <View style={styles.photos}>
      {photos.map((column, index) => (
        <View key={index} style={styles.column}>
          {column.map(({ image, caption }) => (
            <View key={image}>
              <Image
                source={Images[image]}
                style={[styles.photo, { aspectRatio: Images.size[image].width / Images.size[image].height }]}
              />
              <Text style={styles.caption}>{caption}</Text>
            </View>
          ))}
        </View>
      ))}
    </View>
  </>
);

const channels = [
  '전국 직영센터 16개',
  '전국 사업국 11개',
  '전국 출강문화센터 460개',
  '전국 출강 어린이집/유치원 1,700개',
  '전국 데이케어센터(주야간보호센터) 및 요양원,\n지자체 노인복지관 200개',
];

function Channels() {
  const { width } = useWindow();
  const mapWidth = Math.min(360, width - 20);
  return (
    <>
      {channels.map((channel) => (
        <View key={channel} style={styles.channel}>
          <Image source={Images.ic_check_on_10} style={styles.check} />
          <Text style={[styles.text, AppTheme.flex1]}>{channel}</Text>
        </View>
      ))}
      <Image source={Images.img_map_new} style={[styles.map, { width: mapWidth, height: (mapWidth * 300) / 360 }]} />
    </>
  );
}

const friends: readonly { image: ImageName; name: string; description: string }[] = [
  {
    image: 'mission_08_on',
    name: '옐루',
    description: '언제나 신나는 파란 공 친구.\n새로운 놀이라면 제일 먼저 뛰어들어요.',
  },
  { image: 'mission_17_on', name: '플라워', description: '상냥한 꽃 친구.\n오늘 있었던 일을 예쁜 그림일기로 남겨요.' },
  { image: 'mission_01_on', name: '블록', description: '듬직한 블록 친구.\n무엇이든 차곡차곡 쌓아 올려요.' },
  {
    image: 'mission_09_on',
    name: '피크',
    description: '호기심 많은 산봉우리 친구.\n돋보기를 들고 동네 곳곳을 탐험해요.',
  },
  {
    image: 'mission_11_on',
    name: '클라우드',
    description: '포근한 구름 친구.\n친구들의 이야기를 잘 들어 주고\n다정하게 대답해요.',
  },
];

const Friends = () => (
  <>
    <Text style={styles.text}>
      {
        '옐루와 프렌즈는 옐루옐루가 직접 만든 캐릭터예요.\n수업 커리큘럼과 교구, 공연과 영상에서 아이들을 만나고\n애니메이션과 캐릭터 라이선스 사업도 함께하고 있어요.'
      }
    </Text>
    {friends.map(({ image, name, description }) => (
      <View key={name} style={styles.friend}>
        <Image source={Images[image]} style={Images.size[image]} />
        <View style={AppTheme.flex1}>
          <Text style={AppTheme.h1}>{name}</Text>
          <Text style={styles.about}>{description}</Text>
        </View>
      </View>
    ))}
  </>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  banner: { width: '100%', height: 240, resizeMode: 'cover' },
  header: { minHeight: 60, paddingHorizontal: 20, borderBottomWidth: 1, borderBottomColor: colors.grayE },
  remark: { fontSize: 13, color: colors.gray8 },
  content: { gap: 20, paddingHorizontal: 20, paddingTop: 24, paddingBottom: 30 },
  headline: { ...textSize.title, fontWeight: 'bold', color: colors.black },
  text: { fontSize: 14, lineHeight: 22, color: colors.black },
  facts: { gap: 6 },
  fact: { flexDirection: 'row', gap: 10 },
  dot: { width: 5, height: 5, marginTop: 9, borderRadius: 2.5, backgroundColor: colors.main },
  photos: { flexDirection: 'row', gap: 10 },
  column: { flex: 1, gap: 20 },
  photo: { width: '100%', height: undefined, borderRadius: 6 },
  caption: { marginTop: 8, fontSize: 13, lineHeight: 19, textAlign: 'center', color: colors.black },
  channel: { flexDirection: 'row', gap: 10 },
  check: { width: 14, height: 9.5, marginTop: 7 },
  map: { alignSelf: 'center' },
  friend: {
    minHeight: 140,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 6,
    backgroundColor: colors.white,
    boxShadow: '0px 0px 8px rgba(0, 0, 0, 0.08)',
  },
  about: { marginTop: 6, fontSize: 13, lineHeight: 20, color: colors.gray8 },
  closing: { alignItems: 'center', gap: 14, paddingHorizontal: 20, paddingVertical: 40 },
  invitation: { fontSize: 14, lineHeight: 22, textAlign: 'center', color: colors.gray8 },
  link: { fontSize: 15, fontWeight: 'bold', color: colors.main, textDecorationLine: 'underline' },
});
