/*
 * Lists notifications under a banner that says how long they are kept. Two rows are drawn as new
 * and three as read, each through NotificationItem, and the read-all link has no handler.
 */
import { colors } from '@/components/look/theme';

import { Box, Tap, Words } from '../kit/basics';
import { Link } from '../kit/buttons';
import { Dot } from '../kit/labels';
import { Page } from '../kit/Page';

/**
 * The trailing space keeps the two copies apart when the row joins the text to itself to fill its
 * two lines.
 */
const question = '24개월 아이도 옐루챔프 수업에 참여할 수 있을까요?\u200b\n답변 기다리겠습니다. ';

/**
 * isNew switches the badge colours and adds the dot; left out, it counts as false and no dot is
 * drawn. The badge background appends 22 to the main colour as hex alpha, 34 of 255 or about 13
 * percent, which needs that colour to be a six-digit hex string.
 */
const NotificationItem = ({ isNew }: { isNew?: boolean }) => (
  <Tap style={{ gap: 8, paddingVertical: 18, borderTopWidth: 1, borderColor: colors.grayD }}>
    <Box spread>
      <Words
        look={['font12', isNew ? 'textMain' : 'textGray8']}
        style={{ paddingVertical: 4, paddingHorizontal: 8, backgroundColor: isNew ? `${colors.main}22` : colors.grayF }}
      >
        선생님 문의
      </Words>
      <Box row>
        <Words look={['font12', 'textGray8']}>{isNew ? '3시간전   ' : '3시간전'}</Words>
        {isNew && <Dot size={5} color={colors.main} />}
      </Box>
    </Box>
    <Words look="h2" lines={1}>
      수업관련상담
    </Words>
    <Words look="textGray8" lines={2} style={{ lineHeight: 21 }}>
      {question + question}
    </Words>
  </Tap>
);

export default function Notifications() {
  return (
    <Page>
      <Box look="bgGrayF" style={{ padding: 14 }}>
        <Words look="textGray8">
          {'* 수신일로부터 '}
          <Words look="textBlack">10일 간</Words>
          {' 보관 후 '}
          <Words look="textBlack">자동 삭제</Words>
          됩니다.
        </Words>
      </Box>
      <Box look="pH20">
        <Link look="textGrayA" reach={10} style={{ alignSelf: 'flex-end', marginVertical: 14 }}>
          모두 읽음
        </Link>
        <NotificationItem isNew />
        <NotificationItem isNew />
        <NotificationItem />
        <NotificationItem />
        <NotificationItem />
      </Box>
    </Page>
  );
}
