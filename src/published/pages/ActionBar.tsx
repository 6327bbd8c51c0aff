/*
 * Shows the variants of the app's top bar below one another, each under a caption, as a static
 * sample sheet. The bars are put together from the small parts declared first: `Icon` for a
 * pressable picture, `Title` for the centred text and `Home` for the bar with the logo. No press
 * handler is passed to any of them, so the sheet shows looks and not behaviour.
 */
import { colors } from '@/components/look/theme';

import { Tabs, Tags } from '../kit/bars';
import { Box, Pic, type PictureName, Tap, Words } from '../kit/basics';
import { Entry } from '../kit/fields';
import { Page } from '../kit/Page';

/**
 * The label names the button for screen readers, as the picture has no text. `count` is a string,
 * so "0" would still draw the red badge; leaving it out draws none.
 */
const Icon = ({ name, count, label }: { name: PictureName; count?: string; label: string }) => (
  <Tap look="headerIconBt" label={label}>
    <Pic name={name} />
    {count && (
      <Box look={['bgRed', 'countAlarm']}>
        <Words look="textWhite" style={{ fontSize: 8 }}>
          {count}
        </Words>
      </Box>
    )}
  </Tap>
);
/**
 * The title fills the space the icons leave, and the margins even out unequal sides. With a lone
 * back icon on the left and two icons on the right, `left={42}` stands in for the absent second
 * icon; a bar with just a back icon uses `right={42}`.
 */
const Title = ({ left = 0, right = 0, children }: { left?: number; right?: number; children: string }) => (
  <Words look="h1" style={{ flex: 1, marginLeft: left, marginRight: right, textAlign: 'center' }}>
    {children}
  </Words>
);
const Home = ({ ground }: { ground: string }) => (
  <Box spread look="header" style={{ backgroundColor: ground }}>
    <Icon name="logo" label="옐루옐루" />
    <Icon name="ic_alarm" count="3" label="알림" />
  </Box>
);
/**
 * These two elements are reused in several bars. React elements are immutable, so one can stand in
 * many places, and a change here reaches all of them.
 */
const back = <Icon name="GNB_TIT_X" label="뒤로" />;
const search = <Icon name="ic_gnb_srh" label="검색" />;

export default function ActionBar() {
  return (
    <Page>
      <Words>Main header</Words>
      <Home ground="#14156e" />
      <Words>Main header scroll</Words>
      <Home ground="rgba(0,0,0,.6)" />
      <Words>PLP</Words>
      <Box row look={['header', 'bgWhite']}>
        {back}
        <Title left={42}>유아동의류</Title>
        {search}
        <Icon name="ic_shopping_bag_b" count="2" label="장바구니" />
      </Box>
      <Words>SEARCH</Words>
      <Box row look="searchHeader">
        {back}
        <Box look="flex1">
          <Entry
            placeholder="검색어를 입력하세요"
            style={{
              height: 60,
              marginRight: 9,
              paddingLeft: 5,
              paddingRight: 33,
              borderWidth: 0,
              borderBottomWidth: 1,
              borderColor: colors.black,
            }}
          />
          <Box style={{ position: 'absolute', right: 0 }}>{search}</Box>
        </Box>
      </Box>
      <Words>PDP</Words>
      <Box spread look={['header', 'bgWhite']}>
        {back}
        <Box row>
          <Icon name="ic_gnb_like" label="찜" />
          <Icon name="ic_share_18" label="공유" />
        </Box>
      </Box>
      <Words>POPUP</Words>
      <Box row look="header">
        <Title left={42}>장바구니</Title>
        <Tap look="headerIconBt" label="닫기" style={{ width: 42 }}>
          <Pic name="ic_delete_12" />
        </Tap>
      </Box>
      <Words>gnb Tab A</Words>
      <Box row look="header">
        {back}
        <Title right={42}>장바구니</Title>
      </Box>
      <Tabs labels={['옐루몰 3', '프로그램 2']} />
      <Words>gnb Tab B</Words>
      <Box row look={['header', 'bgWhite']}>
        {back}
        <Title left={42}>옐루튜브</Title>
        {search}
        <Icon name="ic_gnb_like" label="찜" />
      </Box>
      <Tags labels={['전체', '학기별 영상', '학기별 영상', '학기별 영상', '학기별 영상']} />
    </Page>
  );
}
