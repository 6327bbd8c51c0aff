import { HeaderBackButton } from '@/components/HeaderBackButton';
import { HeaderTitleStyle } from '@/components/header/Header';
import { HeaderCloseButton } from '@/components/header/HeaderCloseButton';
import { StackHeader } from '@/components/header/StackHeader';
import { Images } from '@/components/images';
import { Footer } from '@/components/overlays/Footer';
import { PopupModal } from '@/components/overlays/PopupModal';
import { Sheet } from '@/components/overlays/Sheet';
import { usePopupFlatList } from '@/components/overlays/usePopupFlatList';
import { drawingAhead, lettersAhead } from '@/platform/fetchAhead';

import * as accounts from './screens/accounts';
import * as booking from './screens/booking';
import * as checkout from './screens/checkout';
import * as community from './screens/community';
import * as fees from './screens/fees';
import * as finder from './screens/finder';
import * as help from './screens/help';
import * as home from './screens/home';
import * as mall from './screens/mall';
import * as mypage from './screens/mypage';
import * as review from './screens/review';
import * as tube from './screens/tube';
import * as viewers from './screens/viewers';

/** First what one tap on the home tab opens, then the rest, by how soon it can be reached. */
const inOrder = [
  tube.TubeYelu,
  finder.Location,
  mypage.MyYelu,
  mall.Shop,
  community.Community,
  home.Event,
  ...[mall, tube, finder, mypage, home, community, booking, checkout, review, help, accounts, fees, viewers].flatMap(
    (area) => Object.values(area),
  ),
];

/** A built page runs each file when it is first named: these surround what the first taps open. */
const frames = async () => [
  StackHeader,
  HeaderBackButton,
  HeaderCloseButton,
  PopupModal,
  Sheet,
  Footer,
  usePopupFlatList,
];
/** Stand on the bars of the next screens, but not on those of the first. */
const drawings = (
  [
    'GNB_TIT_X',
    'ic_Home',
    'ic_tube_on',
    'ic_find_on',
    'ic_myYelu_on',
    'ic_gnb_srh',
    'ic_black_alarm',
    'ic_shopping_bag_b',
  ] as const
).map((name) => drawingAhead(Images[name]));

/** How to fetch what the next screens need. */
export const screensAhead = [
  frames,
  lettersAhead(HeaderTitleStyle),
  ...drawings,
  ...[...new Set(inOrder)].flatMap((screen) => ('fetch' in screen ? [screen.fetch] : [])),
];
