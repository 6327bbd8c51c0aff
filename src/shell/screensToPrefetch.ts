import * as accounts from './screens/accounts';
import * as booking from './screens/booking';
import * as children from './screens/children';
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
  ...[
    mall,
    tube,
    finder,
    mypage,
    home,
    community,
    booking,
    children,
    checkout,
    review,
    help,
    accounts,
    fees,
    viewers,
  ].flatMap((area) => Object.values(area)),
];

/** How to fetch what the next screens need. */
export const screensToPrefetch = [...new Set(inOrder)].flatMap((screen) => ('fetch' in screen ? [screen.fetch] : []));
